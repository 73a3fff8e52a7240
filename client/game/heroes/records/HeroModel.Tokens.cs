namespace Tessaroon.Client;

// What only token heroes need: the choice of material for an evolution, and the magic-find value with its bands.
public sealed partial class HeroModel
{
    public static float MaxMfValue => GameConstants.NFT_HERO_MF_VALUE_MAX.Value;

    /// <summary>The heroes who are chosen as material.</summary>
    public Dictionary<long, int> _dicHeroIDs { get; } = [];

    /// <summary>The hero who is to evolve.</summary>
    public HeroData? m_RemainOldHeroData { get; set; }

    public bool IsMax { get; set; }
    public bool IsMainCardEnough { get; set; }
    public bool IsAllDataFull { get; set; }
    public bool IsAssistantCardEnough { get; set; }
    public bool IsItemUseEnough { get; set; }

    public static float GetHeroStarMfValue(int star) => GameConstants.NFT_HERO_MF_VALUE.Value.ElementAtOrDefault(star - 1);

    public bool IsSameNameCard(HeroData data) => data.ConfContract.sn == m_RemainOldHeroData?.ConfContract.sn;

    public bool IsAssistantCard(HeroData data) =>
        m_RemainOldHeroData?.ConfContract is { } main && data.ConfContract.relation == main.relation && data.ConfContract.star == main.star;

    public bool IsSelectHero(long id) => _dicHeroIDs.ContainsKey(id);

    /// <summary>To one decimal. Heroes on the market and presents of the last day do not count.</summary>
    public float GetMfValue()
    {
        var sum = All
            .Where(hero => hero.DContractHero is { isNFT: true, marketInfo: null } && (!hero.IsPresent() || hero.IsPresentAndPass24H()))
            .Aggregate(0f, (sofar, hero) => sofar + GetHeroStarMfValue(hero.ConfContract.star));
        return MathF.Round(Math.Min(sum, int.MaxValue) * 10) / 10;
    }

    public float GetZombieImproveRate(float mfValue) => BandOf(mfValue)?.zombiesWeightBonus ?? 0;

    public float GetSerumImproveRate(float mfValue) => BandOf(mfValue)?.tokenNumBonus ?? 0;

    public float GetAscendItemImproveRate(float mfValue) => BandOf(mfValue)?.nftWeightBonus ?? 0;

    public float GetCurStageMaxMf(float mfValue) => BandOf(mfValue)?.mfValueMax ?? 0;

    public bool HasNextStageMf(float mfValue) => ConfMFvalue.array.Exists(band => mfValue <= band.mfValueMin);

    private static ConfMFvalue? BandOf(float mfValue)
    {
        var found = ConfMFvalue.array.Find(band => band.mfValueMin <= mfValue && mfValue < band.mfValueMax);
        if (found is null) Log.Error($"没有找到对应的区间，mfValue:{mfValue}");
        return found;
    }

    private void ForgetEvolution()
    {
        _dicHeroIDs.Clear();
        m_RemainOldHeroData = null;
        IsMax = IsMainCardEnough = IsAllDataFull = IsAssistantCardEnough = IsItemUseEnough = false;
    }
}
