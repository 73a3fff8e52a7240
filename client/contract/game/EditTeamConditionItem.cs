/*
 * Shows one limit of a special team as a title and a row of stars. CreateItem adds the cell to a
 * parent, SetInfo then fills it, and a tap opens a tip that explains the rule.
 */
namespace Tessaroon.Client;

/// <summary>The most stars that something may have in a special team.</summary>
[View(GameUINames.EditTeamConditionItem)]
public sealed class EditTeamConditionItem : Component
{
    /// <summary>
    /// Added to the cell's height in interface units: a cell at 100 puts the tip at 420.
    /// </summary>
    private const float TipAbove = 320;

    [Child(".")] private readonly GameButton Button = null!;
    [Child("Title")] private readonly Text Text_Title = null!;
    [Child("Stars")] private readonly Transform StarsList = null!;

    public EditTeamConditionType conditionType { get; private set; }

    public static EditTeamConditionItem CreateItem(SceneObject parent) =>
        CellTemplates.Add<EditTeamConditionItem>(GameUINames.EditTeamConditionItem, parent);

    /// <summary>
    /// A type without a title gives an empty string instead of an exception.
    /// </summary>
    public static string GetTitle(EditTeamConditionType type) => type switch
    {
        EditTeamConditionType.Hero => GameText.Of("special_team_condition_001"),
        EditTeamConditionType.Troop => GameText.Of("special_team_condition_002"),
        EditTeamConditionType.Item => GameText.Of("special_team_condition_006"),
        EditTeamConditionType.Artifact => GameText.Of("UI_Window_BagScript_19"),
        _ => "",
    };

    public void SetInfo(EditTeamConditionType type, int value)
    {
        conditionType = type;
        Text_Title.Value = GetTitle(type);
        RewardFace.ShowStars(StarsList, value);
    }

    /// <summary>
    /// Only the height follows the cell; the horizontal position stays 0.
    /// </summary>
    public void OnClick() => TipManager.Instance.ShowBigCommonTip(
        "special_team_desc_003", "special_team_tips_desc_002", new(0, (Transform.WorldPosition.Y * Units.PerWorldUnit) + TipAbove));

    /// <summary>
    /// Button must be bound before this runs.
    /// </summary>
    protected override void OnAwake() => Button.Clicked += OnClick;
}
