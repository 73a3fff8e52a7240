namespace Tessaroon.Client;

public sealed partial class HeroData
{
    /// <summary>Sorts the heroes of the first teams first, and those without a team last.</summary>
    public static int TeamSort(HeroData heroData) =>
        TeamTag.SortKey(EditTeamNewModel.Instance.GetHeroInTeamList(heroData.ID, isNormal: true));

    public static string GetHeroIcon(ConfContractHero confContract, bool isMutation) =>
        isMutation ? confContract.specialIcon : confContract.normalIcon;

    public static string GetHeroBody(ConfContractHero confContract, bool isMutation) =>
        isMutation ? confContract.specialBody : confContract.normalBody;

    public static string GetHeroBodySmall(ConfContractHero confContract, bool isMutation) =>
        isMutation ? confContract.specialBodySmall : confContract.normalBodySmall;

    public string GetHeroIcon() => GetHeroIcon(ConfContract, DContractHero.isMutation);

    public string GetHeroBody() => GetHeroBody(ConfContract, DContractHero.isMutation);

    /// <summary>The key of the word for how fast the special skill charges.</summary>
    public string GetManaTyoe() => DContractHero.mana switch
    {
        <= 500 => "skill_manaspeed_charge",
        <= 650 => "skill_manaspeed_vfast",
        <= 800 => "skill_manaspeed_fast",
        <= 1000 => "skill_manaspeed_avg",
        <= 1200 => "skill_manaspeed_slow",
        _ => "skill_manaspeed_vslow",
    };

    /// <summary>Whether the hero rests, and for how many more seconds.</summary>
    public bool CheckHeroIsBusy(out int cdTime)
    {
        var left = ((DContractHero.cdTime + 999) / 1000) - PlayerInfoModel.Instance.CurrentTimestamp;
        cdTime = int.CreateSaturating(Math.Max(0, left));
        return cdTime > 0;
    }

    public bool IsPresent() => DContractHero.presentTime != 0;

    public bool IsPresentAndPass24H() =>
        IsPresent() && PlayerInfoModel.Instance.CurrentTimestampMiSecond - DContractHero.presentTime >= TimeSpan.MillisecondsPerDay;

    public bool IsAppointed() => HomeModel.Instance.IsHeroAppointed(ID);
}
