/*
 * Joins a door with its countdown and its tutorial step, and builds the list of marked features
 * once, lowest rank first.
 */
namespace Tessaroon.Client;

/// <summary>One button of the right column.</summary>
public sealed record SideEntry(string Icon, Door Door, Func<long>? SecondsLeft = null, int FromGuideStep = int.MaxValue)
{
    /// <summary>One for each <see cref="SideButtonAttribute"/> in the game.</summary>
    public static IReadOnlyList<SideEntry> OfFeatures { get; } =
    [
        .. from each in Door.Marked<SideButtonAttribute>()
           orderby each.Mark.Rank
           let secondsLeft = Door.Member<Func<long>>(each.Class, each.Mark.SecondsLeft)
           select new SideEntry(each.Mark.Icon, Door.Of(each.Class, each.Mark), secondsLeft, each.Mark.FromGuideStep),
    ];

    /// <summary>
    /// With a step of 30 the button is hidden at 29 of the forced tutorial; from 30 on, the door's
    /// gate decides.
    /// </summary>
    public bool IsShown => (!GuideManager.Instance.IsForceGuide || GuideManager.Instance.Id >= FromGuideStep) && Door.IsOffered();
}
