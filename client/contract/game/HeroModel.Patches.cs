/*
 * Adds small lookups over the game constants and the hero list, and the magic-find value with its
 * bonuses. GetMfValue adds up what the stars of the counted heroes are worth. The rate getters
 * take such a value and ask BandOf for the ConfMFvalue row that holds it, each reading one column
 * of that row.
 */
namespace Tessaroon.Client;

public sealed partial class HeroModel
{
    public static int MaxBreedNum => GameConstants.MAX_BREED_AMOUNT.Value;

    public int Exp2SerumRatio => GameConstants.PASSIVE_SKILL_LEVEL_UP_EXP_TOKEN.Value;

    public bool IsAppointed(long id) => HomeModel.Instance.IsHeroAppointed(id);

    public bool IsInSelling(long id) => false;

    public void RemoveLocalityData(int insId) => Remove(insId);

    public HeroData? GetGuideHero(int sn) => Array.Find(All, hero => hero.ConfContract.sn == sn);

    /// <summary>
    /// Highest star first, and the lowest color first among equal stars. Items without a ConfExp
    /// come last, because null is the smallest key.
    /// </summary>
    public List<ExpItemData> SortExpItemData(IEnumerable<ExpItemData> list) =>
        [.. list.OrderByDescending(item => item.ConfExp?.star).ThenBy(item => item.ConfExp?.color)];

    public static float MaxMfValue => GameConstants.NFT_HERO_MF_VALUE_MAX.Value;

    /// <summary>
    /// Stars count from 1, so star 1 reads index 0. A star outside the list gives 0.
    /// </summary>
    public static float GetHeroStarMfValue(int star) => GameConstants.NFT_HERO_MF_VALUE.Value.ElementAtOrDefault(star - 1);

    /// <summary>To one decimal. Heroes on the market and presents of the last day do not count.</summary>
    public float GetMfValue()
    {
        var sum = All
            .Where(hero => hero.DContractHero is { isNFT: true, marketInfo: null } && (!hero.IsPresent() || hero.IsPresentAndPass24H()))
            .Aggregate(0f, (sofar, hero) => sofar + GetHeroStarMfValue(hero.ConfContract.star));
        // Scaling by ten keeps one decimal: 12.34 becomes 123.4, rounds to 123 and returns as
        // 12.3.
        return MathF.Round(Math.Min(sum, int.MaxValue) * 10) / 10;
    }

    public float GetZombieImproveRate(float mfValue) => BandOf(mfValue)?.zombiesWeightBonus ?? 0;

    public float GetSerumImproveRate(float mfValue) => BandOf(mfValue)?.tokenNumBonus ?? 0;

    public float GetAscendItemImproveRate(float mfValue) => BandOf(mfValue)?.nftWeightBonus ?? 0;

    public float GetCurStageMaxMf(float mfValue) => BandOf(mfValue)?.mfValueMax ?? 0;

    public bool HasNextStageMf(float mfValue) => ConfMFvalue.array.Exists(band => mfValue <= band.mfValueMin);

    private static ConfMFvalue? BandOf(float mfValue)
    {
        // The lower bound belongs to the band and the upper one does not: with bands 0 to 10 and
        // 10 to 20, a value of 10 falls in the second. A value in no band is logged and gives
        // null, which the getters turn into 0.
        var found = ConfMFvalue.array.Find(band => band.mfValueMin <= mfValue && mfValue < band.mfValueMax);
        if (found is null) Log.Error($"没有找到对应的区间，mfValue:{mfValue}");
        return found;
    }
}
