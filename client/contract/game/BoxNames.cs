/*
 * Holds chest picture names as constants that repeat their own identifiers through nameof, so
 * renaming a member changes the picture asked for. There are two families: four chests named by
 * metal, and a numbered series in two variants.
 */
namespace Tessaroon.Client;

/// <summary>The pictures that a display of mission chests may ask for.</summary>
public static class BoxNames
{
    /// <summary>
    /// Each metal has a plain name and the same name with "_open" added, so one can be derived from
    /// the other.
    /// </summary>
    public const string icon_copperchest = nameof(icon_copperchest);
    public const string icon_copperchest_open = nameof(icon_copperchest_open);
    public const string icon_silverchest = nameof(icon_silverchest);
    public const string icon_silverchest_open = nameof(icon_silverchest_open);
    public const string icon_goldchest = nameof(icon_goldchest);
    public const string icon_goldchest_open = nameof(icon_goldchest_open);
    public const string icon_whitegoldchest = nameof(icon_whitegoldchest);
    public const string icon_whitegoldchest_open = nameof(icon_whitegoldchest_open);
    /// <summary>
    /// Numbered from 1 to 7 without a gap, to match the series below.
    /// </summary>
    public const string box_task_c1 = nameof(box_task_c1);
    public const string box_task_c2 = nameof(box_task_c2);
    public const string box_task_c3 = nameof(box_task_c3);
    public const string box_task_c4 = nameof(box_task_c4);
    public const string box_task_c5 = nameof(box_task_c5);
    public const string box_task_c6 = nameof(box_task_c6);
    public const string box_task_c7 = nameof(box_task_c7);
    /// <summary>
    /// Has the same numbers as the series above, so box_task_c3 goes with box_task_o3 by changing
    /// one letter.
    /// </summary>
    public const string box_task_o1 = nameof(box_task_o1);
    public const string box_task_o2 = nameof(box_task_o2);
    public const string box_task_o3 = nameof(box_task_o3);
    public const string box_task_o4 = nameof(box_task_o4);
    public const string box_task_o5 = nameof(box_task_o5);
    public const string box_task_o6 = nameof(box_task_o6);
    public const string box_task_o7 = nameof(box_task_o7);
}
