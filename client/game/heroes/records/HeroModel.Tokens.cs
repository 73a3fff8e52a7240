namespace Tessaroon.Client;

// What only token heroes need: the choice of material for an evolution, and the magic-find value with its bands.
public sealed partial class HeroModel
{
    /// <summary>The heroes who are chosen as material.</summary>
    public Dictionary<long, int> _dicHeroIDs { get; } = [];

    /// <summary>The hero who is to evolve.</summary>
    public HeroData? m_RemainOldHeroData { get; set; }

    public bool IsMax { get; set; }
    public bool IsMainCardEnough { get; set; }
    public bool IsAllDataFull { get; set; }
    public bool IsAssistantCardEnough { get; set; }
    public bool IsItemUseEnough { get; set; }

    public bool IsSameNameCard(HeroData data) => data.ConfContract.sn == m_RemainOldHeroData?.ConfContract.sn;

    public bool IsAssistantCard(HeroData data) =>
        m_RemainOldHeroData?.ConfContract is { } main && data.ConfContract.relation == main.relation && data.ConfContract.star == main.star;

    public bool IsSelectHero(long id) => _dicHeroIDs.ContainsKey(id);

    private void ForgetEvolution()
    {
        _dicHeroIDs.Clear();
        m_RemainOldHeroData = null;
        IsMax = IsMainCardEnough = IsAllDataFull = IsAssistantCardEnough = IsItemUseEnough = false;
    }
}
