using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Client;

/// <summary>The requests by which heroes train, ascend and leave, the choices for them, and the way from an answer to its film.</summary>
public sealed class HeroGrowthModel : Singleton<HeroGrowthModel>, ISessionState
{
    private List<HeroData> sentHelpers = [];
    private HeroData? ascending;

    public List<HeroData> Helpers { get; } = [];
    public bool HelpersReachCap { get; set; }
    public List<ReqBaseData> AscentNeeds { get; } = [];
    public List<long> Leaving { get; } = [];

    public static bool IsFarewell(ExchangeKind kind) => kind is ExchangeKind.FarewellShortOfBoth or ExchangeKind.Farewell;

    /// <summary>Asks the server to do something and to take gems for the goods that are missing.</summary>
    public static void Exchange(ExchangeKind kind, params IEnumerable<long> values)
    {
        var request = new CSExchangeFunc { funcType = (int)kind };
        request.msgParams.AddRange(values);
        Net.Send(request, isWait: true);
    }

    /// <summary>Each missing good is offered for gems in a question of its own, so that nothing is taken that was not named.</summary>
    /// <remarks>The exchange is the only message for a farewell. With enough of both goods it takes no gems.</remarks>
    public static void SayFarewell(long[] ids, CollegeGoods terms, Action afterShop)
    {
        var isShortOfBoth = IsShort(Bread, terms.Bread) && IsShort(Iron, terms.Iron);
        if (isShortOfBoth && !CanReplaceBoth(terms, afterShop)) return;
        Afford(Bread, terms.Bread, AffordIron, () => MainThread.Post(Session.Instance, AffordIron), afterShop);

        void AffordIron() => Afford(Iron, terms.Iron, Send, Send, afterShop);

        void Send() => Exchange(isShortOfBoth ? ExchangeKind.FarewellShortOfBoth : ExchangeKind.Farewell, ids);
    }

    public void Train(HeroData hero, IEnumerable<HeroData> helpers, int bread)
    {
        sentHelpers = [.. helpers];
        var request = new CSCHeroUpgradeLevel { heroId = hero.ID };
        request.itemIds.AddRange(sentHelpers.Select(helper => helper.ID));
        Afford(Bread, bread, () => Net.Send(request, isWait: true), () => Exchange(ExchangeKind.TrainHero, [hero.ID, .. request.itemIds]));
    }

    public void Ascend(HeroData hero, int bread, Action afterShop)
    {
        ascending = hero;
        var request = new CSCHeroUpgradeRank { heroId = hero.ID };
        Afford(Bread, bread, () => Net.Send(request, isWait: true), () => Exchange(ExchangeKind.AscendHero, hero.ID), afterShop);
    }

    public void ShowTraining(HeroData before, HeroData after, OpenHeroAnimationType type)
    {
        Action result = after.DContractHero.isNFT
            ? () => WindowManager.ShowWindow(WindowType.Window_HeroLevelUpResultNFT, new Window_HeroLevelUpResultNFT.Param(before, after))
            : () => WindowManager.ShowWindow(WindowType.Window_HeroLevelUpResult, new Window_HeroLevelUpResult.Param(before, after));
        ShowFilm(new(after, sentHelpers, null, type, result));
    }

    /// <summary>The collection has replaced the hero by now, so he is compared with the one of the request.</summary>
    public void ShowAscent(HeroData after)
    {
        var before = ascending?.ID == after.ID ? ascending : after;
        var result = new Window_HeroAscendResultScript.Param(after, before.DContractHero.skillLevel, before);
        ShowFilm(new(after, null, [.. AscentNeeds], OpenHeroAnimationType.HeroAscended,
            () => WindowManager.ShowWindow(WindowType.Window_HeroAscendResult, result)));
    }

    public void OnSessionEnded()
    {
        sentHelpers = [];
        ascending = null;
        HelpersReachCap = false;
        Helpers.Clear();
        AscentNeeds.Clear();
        Leaving.Clear();
    }

    private static void ShowFilm(Window_HeroAnimationScriptNew.Param film) =>
        WindowManager.ShowWindow(WindowType.Window_HeroAnimation, film);

    private static bool IsShort(int resource, int cost) => PlayerModel.Instance.GetTokForInt(resource) < cost;

    /// <summary>Each question compares only its own price. So whoever lacks the gems for both, or the room, hears of it before the first.</summary>
    private static bool CanReplaceBoth(CollegeGoods terms, Action afterShop)
    {
        if (!HasRoom(Bread, terms.Bread) || !HasRoom(Iron, terms.Iron)) return false;
        if (PlayerModel.Instance.Gem >= PriceOf(Bread, terms.Bread) + PriceOf(Iron, terms.Iron)) return true;
        GemShop.TellOfShortage(afterShop);
        return false;

        static bool HasRoom(int resource, int cost) =>
            Window_TwiceTokenConfirmForConstrustScript.CheckStore(new(resource, NeedTokenNum: cost));
    }

    private static int PriceOf(int resource, int cost) => HomeModel.ShortfallPrice(ConfGameResource.Get(resource), cost);

    private static void Afford(int resource, int cost, Action plainly, Action withGems, Action? afterShop = null)
    {
        if (!IsShort(resource, cost))
        {
            plainly();
            return;
        }

        Window_TwiceTokenConfirmForConstrustScript.Offer(new(resource, PriceOf(resource, cost), withGems, cost, afterShop));
    }
}
