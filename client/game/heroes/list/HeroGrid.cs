namespace Tessaroon.Client;

/// <summary>Any number of heroes as cards, of which only a screenful exists.</summary>
public sealed class HeroGrid : Component
{
    /// <summary>The view of one card.</summary>
    public string template = HeroItem_New.Template;

    private ScrollViewLoop Loop => field ??= Get<ScrollViewLoop>()!;

    /// <param name="fillCard">Calls <see cref="HeroCard.IniUI"/> with the owner's context.</param>
    public void Show(IReadOnlyList<HeroData> shown, Action<HeroCard, HeroData> fillCard, bool fromTop = true) =>
        Loop.Show(shown, template, fillCard, fromTop);

    /// <summary>For when marks or reasons have changed, and the heroes have not.</summary>
    public void Refresh() => Loop.RefreshList();
}
