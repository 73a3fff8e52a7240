namespace Tessaroon.Client;

/// <summary>The banner below the rewards. Each review level has a card that is filled ahead, so that scrolling only swaps them.</summary>
public sealed class PassLookAhead : ShopCell
{
    private const int Shines = 1;

    [Child("Card")] private readonly SceneObject pattern = null!;
    [Child("Effect")] private readonly SceneObject effect = null!;
    private readonly List<Canvas> cards = [];
    private List<BattlepassLevelInfo> levels = [];

    /// <summary>The review level that is shown, or 0.</summary>
    public int Level { get; private set; }

    public void Fill(List<BattlepassLevelInfo> reviewed)
    {
        levels = reviewed;
        Level = 0;
        while (cards.Count < levels.Count) cards.Add(pattern.Copy(Transform).Get<Canvas>()!);
        foreach (var (card, level) in cards.Zip(levels))
        {
            card.SceneObject.Active = true;
            card.Get<PassLookAheadCard>()!.Show(level);
        }

        // Switching the canvases is cheap. Activating a card would lay it out anew.
        foreach (var card in cards) card.Enabled = false;
        effect.Transform.MoveLast();
    }

    public void TurnTo(int level)
    {
        if (level == Level) return;
        if (Level != 0) Get<UTweenPosition>()?.Play(resetToBeginning: true);
        Level = level;
        for (var index = 0; index < levels.Count; index++)
        {
            var isShown = levels[index].Level == level;
            cards[index].Enabled = isShown;
            if (isShown) effect.Active = levels[index].BattlePassUIFlag == Shines;
        }
    }
}
