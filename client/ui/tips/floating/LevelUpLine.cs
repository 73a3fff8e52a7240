/*
 * Adds up the gifts of the levels gained, shows them beside the new level and lets the line float
 * off through MoveToEnd.
 */
namespace Tessaroon.Client;

/// <summary>The floating news of a new level, with its gifts.</summary>
public sealed class LevelUpLine : DriftLine
{
    private static readonly Vector2 UnderTheCounters = new(0, 520);

    [Child("Level")] private readonly Text level = null!;
    [Child("Energy")] private readonly SceneObject energy = null!;
    [Child("Energy/Text")] private readonly Text energyAmount = null!;
    [Child("Gems")] private readonly SceneObject gems = null!;
    [Child("Gems/Text")] private readonly Text gemAmount = null!;

    public void Show(int oldLevel, int newLevel)
    {
        // The old level is excluded and the new one included: from 11 to 13 this takes rows 12 and
        // 13, so a jump over several levels sums their gifts. Equal levels find no row, and both
        // gifts stay hidden.
        var reached = ConfHuman.array.FindAll(row => row.sn > oldLevel && row.sn <= newLevel);
        level.Value = GameText.Of("level_up_tip", newLevel);
        ShowGift(energy, energyAmount, reached.Sum(row => row.sendPveEnergy));
        ShowGift(gems, gemAmount, reached.Sum(row => row.sendGem));
        MoveToEnd(UnderTheCounters, null);
    }

    private static void ShowGift(SceneObject gift, Text text, int amount)
    {
        gift.Active = amount > 0;
        text.Value = $"+{NumHelper.ToNumberString(amount)}";
    }
}
