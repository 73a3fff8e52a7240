namespace Tessaroon.Client;

/// <summary>A troop learns from others of its element, as far as the Alchemy Lab allows. Missing bread is offered for gems.</summary>
[Window(WindowType.Window_TroopLevelUp, "Window_Troop/Window_TroopLevelUp", Modal = true, TapCloses = true)]
public sealed class Window_TroopLevelUpScript : FeedingWindow<TroopData, TroopsItem_New>
{
    private const int RareStars = 3;

    [Child("Window/Target")] private readonly ElementStage stage = null!;
    [Child("Window/Target/Picture")] private readonly Image picture = null!;
    [Child("Window/Target/Text_TroopName")] private readonly Text name = null!;
    [Child("Window/Target/Level")] private readonly LevelBar levelBar = null!;
    [Child("Window/Target/Text_AddExp")] private readonly GainTag addedExp = null!;
    [Child("Window/Target/Rect_TroopProperty")] private readonly TroopBuffScript[] buffs = null!;
    [Child("Window/Target/Cap/Text_Info")] private readonly Text cap = null!;

    /// <summary>The troops of the latest request, for the film and the result.</summary>
    public static List<TroopData> ReturnTroopDatas => TroopModel.Instance.LastFed;

    /// <summary>What the latest choice adds to each bonus, by its column in <see cref="ConfBuffUp"/>.</summary>
    public static Dictionary<string, int> addbuff { get; private set; } = [];

    /// <summary>The latest choice reaches the cap, so more would be wasted.</summary>
    public static bool IsMax { get; private set; }

    public override bool IsFullScreen => true;

    protected override string CellTemplate => TroopsItem_New.Template;
    protected override int Limit => ArmyGrowth.MostMaterials;
    protected override bool IsCapped => IsMax;

    /// <summary>Those who have just been used up stay in sight until the film begins, but no second tap may send them again.</summary>
    protected override bool IsReady => base.IsReady && Chosen.All(troop => TroopModel.Instance.GetDataByKey(troop.ID) is not null);

    protected override string QuestionTitle => "barracks_level_up_panel_title_001";

    private TroopData Target => ((Param)Data!).TroopData;

    private LevelGain Gain => LevelGain.Of(
        Target.Level, Target.Exp + TroopData.WorthOf(Chosen), TroopModel.LevelCap(Target),
        level => ConfTroopsUpLevel.Get(ArmyGrowth.Key(Target.Star, level))?.upgradeExp ?? 0);

    private Price Bread => new(TokenNames.Food, (Target.ConfTroopsUpLevel?.cardFood ?? 0) * Chosen.Count);

    protected override IEnumerable<TroopData> Candidates() => Window_TroopListScript.Sorted(
        TroopModel.Instance.GetSameRelationTroops(Target.ConfTroops!.relation).Where(troop => troop.ID != Target.ID),
        TroopListSortType.Rarity);

    protected override long IdOf(TroopData material) => material.ID;

    protected override bool CanBeUsed(TroopData material) => material.Hindrance is null;

    protected override Price[] Prices() => [Bread];

    protected override void Fill(TroopsItem_New cell, TroopData material, bool isChosen, Action<TroopData> tapped)
    {
        cell.InitUI(material, OpenTroopItemType.FromTroopLevelUp, showTeams: true, callback: tapped);
        cell.SetItemBright(isChosen);
    }

    protected override void ShowTarget()
    {
        var top = TroopModel.LevelCap(Target);
        stage.Show(Target.ConfTroops!.relation);
        picture.Sprite = Target.Picture;
        name.Value = GameText.Of(Target.ConfTroops.name);
        levelBar.Show(Target.Level, Target.Exp, Target.Level < top ? Target.ConfTroopsUpLevel?.upgradeExp ?? 0 : 0);
        cap.SetI18N(TroopModel.LabLevel is null ? "army_needs_lab" : "barracks_level_up_panel_desc_001", top, TroopModel.LabLevel);
    }

    protected override void ShowPreview()
    {
        var gain = Gain;
        IsMax = gain.IsCapped;
        levelBar.Preview(gain);
        addedExp.Show(TroopData.WorthOf(Chosen));
        var now = Target.BuffsAt(Target.Level);
        addbuff = Target.BuffsAt(gain.Level).Except(now).ToDictionary(
            then => ColumnOf(then.Kind), then => then.Value - now.Find(buff => buff.Kind == then.Kind).Value);
        buffs.Fill(now, (row, buff) => row.InitBuff(
            buff.Kind.Icon, buff.Value, addbuff.GetValueOrDefault(ColumnOf(buff.Kind)), isShowGray: false, isAdd: true));
    }

    /// <summary>With a choice that is used up, the tap was the second half of a double one.</summary>
    protected override void SayWhyNot()
    {
        if (Chosen.Count == 0) base.SayWhyNot();
    }

    protected override string NameOf(TroopData material) => GameText.Of(material.ConfTroops?.name);

    protected override IEnumerable<string> Questions() =>
    [
        .. QuestionAbout(Chosen.Where(IsValuable), "level_up_high_rarity_desc_002"),
        .. QuestionAbout(
            Chosen.Where(troop => EditTeamNewModel.Instance.IsTroopInAllianceWarDefTeam(troop.ID, false)),
            "alliance_war_chosen_war_troop_txt"),
    ];

    protected override void Send()
    {
        TroopModel.Instance.LastFed = [.. Chosen];
        if (Bread.Missing == 0)
        {
            troopUpgrade();
            return;
        }

        var gems = PlayerModel.Instance.GetLackTokForGem(Bread.Missing, PlayerModel.Instance.TableFood);
        Window_TwiceTokenConfirmForConstrustScript.Offer(new(ResourceIds.Bread, gems, cSExchangeFunc, (int)Bread.Amount));
    }

    protected override void Leave() => GiveWay(() => WindowManager.ShowWindow(WindowType.Window_TroopList, Data));

    protected override void OnOpen()
    {
        base.OnOpen();
        TroopModel.Instance.OnUpdate += refreshUI;
    }

    protected override void OnClose()
    {
        base.OnClose();
        TroopModel.Instance.OnUpdate -= refreshUI;
    }

    /// <summary>Rare, or trained before: a troop comes with level 1.</summary>
    private static bool IsValuable(TroopData troop) => troop.Star >= RareStars || troop.Level > 1;

    private static string ColumnOf(BuffKind kind) => $"buff{BuffKind.OfTroops.TakeWhile(each => each != kind).Count() + 1}";

    /// <summary>The target itself changes only when it has learnt, and the film is about to begin.</summary>
    private void refreshUI(TroopData changed)
    {
        if (changed.ID != Target.ID) Refill();
    }

    private void troopUpgrade()
    {
        var request = new CSTroopUpgrade { targetId = Target.ID };
        request.useIds.AddRange(Chosen.Select(troop => troop.ID));
        Net.Send(request, isWait: true);
    }

    /// <summary>Uses up those of the request. After a way over the shop the window has opened anew, with nobody chosen.</summary>
    private void cSExchangeFunc()
    {
        var request = new CSExchangeFunc { funcType = (int)ExchangeKind.FeedTroop, msgParams = { Target.ID } };
        request.msgParams.AddRange(ReturnTroopDatas.Select(IdOf));
        Net.Send(request, isWait: true);
    }

    public record struct Param(TroopData TroopData);
}
