using static Tessaroon.Client.OpenHeroInfoType;

namespace Tessaroon.Client;

/// <summary>The card that also shows class, talents, rest and what belongs to a token. It serves the posts at buildings.</summary>
public sealed class HeroItem_NewNFT : HeroCard
{
    public const string Template = "Window_EditTeam/HeroItem_NewNFT";

    private const int WarDefenceTeam = (int)TeamType.AllianceBattleDefTeam;
    private const float MarkBottom = -8.17f, MarkBottomInTeam = -224;

    [Child("GameButton_HeroInfo/Border")] private readonly Image borderImg = null!;
    [Child("GameButton_HeroInfo/Rect_HeroID")] private readonly SceneObject Rect_HeroID = null!;
    [Child("GameButton_HeroInfo/Rect_HeroID/Text")] private readonly Text heroIdTxt = null!;
    [Child("GameButton_HeroInfo/Rect_Present")] private readonly SceneObject Rect_Present = null!;
    [Child("GameButton_HeroInfo/Rect_PresentNew")] private readonly SceneObject Rect_PresentNew = null!;
    [Child("GameButton_HeroInfo/Image_TalentBg")] private readonly SceneObject Image_TalentBg = null!;
    [Child("GameButton_HeroInfo/Image_TalentBg/Icon")] private readonly Image Image_TalentIcon = null!;
    [Child("GameButton_HeroInfo/Ranks/Brown")] private readonly SceneObject[] Image_BrownStar = null!;
    [Child("GameButton_HeroInfo/Image_TalentLevel")] private readonly TalentCount Image_TalentLevel = null!;
    [Child("GameButton_HeroInfo/GameButton_CD")] private readonly GameButton GameButton_CD = null!;
    [Child("GameButton_HeroInfo/OnSellButton")] private readonly GameButton OnSellButton = null!;
    [Child("GameButton_HeroInfo/OnSellButton/Text")] private readonly Text OnSellText = null!;
    [Child("GameButton_HeroInfo/OnSellTeamEdit")] private readonly SceneObject OnSellTeamEdit = null!;

    private int fuhuaTime;
    private int _buildingId;

    private bool IsHeld => openHeroInfoType is FromAppointFarmHold or FromAppointMineHold or FromAppointTrainHold;

    public static HeroItem_NewNFT GetHeroItem(SceneObject parent) => CellTemplates.Add<HeroItem_NewNFT>(Template, parent);

    /// <summary>The building from which the card's button relieves the hero. Each fill forgets it.</summary>
    public void SetBuildingId(int buildingId) => _buildingId = buildingId;

    public string GetHeroBg(int bgId) => ConfContractBack.Get(bgId)?.smallicon ?? "";

    public string GetHeroFrame(int borderID) => GetHeroBg(borderID);

    /// <summary>Lets the mark of a chosen card reach down over what lies below it.</summary>
    public void SetBottom(float bottom) => Rect_Effect.Transform.OffsetMin = Rect_Effect.Transform.OffsetMin with { Y = bottom };

    public void RefreshCdButton()
    {
        if (HeroData is { } hero) GameButton_CD.SceneObject.Active = hero.CheckHeroIsBusy(out fuhuaTime);
    }

    public void OnClick_ButtonCD()
    {
        RefreshCdButton();
        var words = GameText.Of("ui_hero_tired_cd_time_text", TimeHelper.ToTimeText4(fuhuaTime));
        TipManager.Instance.ShowCommonTip("", words, Transform.WorldPosition);
    }

    public void OnClickSellObj()
    {
        if (HeroData is { } hero) HeroModel.OpenWindowHeroInfo(hero, MarketMy);
    }

    public override void DownTeam()
    {
        if (openHeroInfoType is FromEditTeam or FromEditTeamTop)
        {
            EventHelper.Do(ClickAciton, null);
        }
        else if (openHeroInfoType == FromAppointTrainHold && TrainModel.Instance.HoldsTeacher(_buildingId))
        {
            TipManager.Instance.ShowErrorTip("ui_appoint_cant_relieve");
        }
        else if (IsHeld)
        {
            Net.Send(new CSRelieveHero { buildingId = _buildingId }, isWait: true);
        }
    }

    protected override void Connect()
    {
        base.Connect();
        GameButton_CD.Clicked += OnClick_ButtonCD;
        OnSellButton.Clicked += OnClickSellObj;
    }

    protected override void Draw(HeroData hero, bool showteam)
    {
        base.Draw(hero, showteam);
        _buildingId = 0;
        DrawToken(hero, hero.DContractHero);
        RefreshCdButton();
        Image_BrownStar.ShowFirst(hero.DContractHero.historyRank);
        Image_TalentLevel.Show(hero);
        Image_TalentBg.Active = hero.ConfClass is not null
            && (openHeroInfoType is FromHeroBreakUp or MarketMy or MarketOther || (hero.Rank >= 2 && TalentModel.Instance.TalentSwitch));
        if (Image_TalentBg.Active) Image_TalentIcon.SetSprite(IconType.Talent, hero.ConfClass!.icon);
        SetBottom(openHeroInfoType == FromEditTeamTop ? MarkBottomInTeam : MarkBottom);
    }

    protected override void Tapped(HeroData hero)
    {
        if (GuideManager.Instance.IsForceGuide)
        {
            EventHelper.Do(ClickAciton, hero);
            GuideManager.Instance.Next();
        }
        else if (openHeroInfoType >= FromAppointFarm)
        {
            EventHelper.Do(ClickAciton, hero);
        }
        else if (openHeroInfoType == FromRaidsPlayerInfo)
        {
            HeroModel.OpenWindowHeroInfo(hero, FromRaidsPlayerInfo);
        }
        else
        {
            base.Tapped(hero);
        }
    }

    protected override void OnFrame()
    {
        if (RunTimer.ClocksAreDue) RefreshCdButton();
    }

    private protected override HeroCardState StateOf(HeroData hero, HeroCardContext context)
    {
        if (IsHeld) return new(ShowsTakeOff: true);
        if (context.Type is FromAppointFarm or FromAppointMine or FromAppointTrain)
        {
            return new(hero.IsAppointed() ? HeroCardBlock.InCharge : null);
        }

        if (context.Type is not (FromEditTeam or FromEditTeamTop)) return base.StateOf(hero, context);
        var state = base.StateOf(hero, context with { Type = FromEditTeam });
        var isShutOut = context.ShowsTeam && EditTeamNewModel.Instance.OperateTeamId == WarDefenceTeam && !hero.DContractHero.isNFT;
        return isShutOut ? state with { Reason = HeroCardBlock.NoToken } : state;
    }

    private void DrawToken(HeroData hero, DContractHero record)
    {
        Rect_HeroID.Active = record.isNFT;
        if (record is { isNFT: true, tokenId: 0 }) heroIdTxt.SetI18N("hero_id_fetching_text");
        else if (record.isNFT) heroIdTxt.Value = $"#{record.tokenId}";

        var border = GetHeroFrame(record.borderId);
        borderImg.SceneObject.Active = border.Length > 0;
        if (border.Length > 0) borderImg.SetSprite(IconType.NFTHeroFrame, border);
        Rect_Present.Active = hero.IsPresentAndPass24H();
        Rect_PresentNew.Active = hero.IsPresent() && !Rect_Present.Active;

        var isOnSale = record.marketInfo is not null && openHeroInfoType is not (MarketMy or MarketOther);
        OnSellButton.SceneObject.Active = isOnSale && openHeroInfoType == FromHeroList;
        OnSellTeamEdit.Active = isOnSale && openHeroInfoType != FromHeroList;
        if (isOnSale) OnSellText.SetI18N("game_market_filter_fighter_text_037", Markup.Escape(record.marketInfo!.price ?? ""));
    }
}
