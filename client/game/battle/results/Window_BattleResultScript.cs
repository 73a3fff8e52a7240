namespace Tessaroon.Client;

/// <summary>What a fight has brought, or what would help.</summary>
[Window(WindowType.Window_BattleResult, "Window_BattleResult/Window_BattleResult", Modal = true, TapCloses = true)]
public sealed partial class Window_BattleResultScript : FightResultWindow
{
    [Child("Window")] private readonly Transform frame = null!;
    [Child("Window/Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Won")] private readonly SceneObject won = null!;
    [Child("Window/Lost")] private readonly SceneObject lost = null!;
    [Child("Window/Buttons/GameButton_Map")] private readonly GameButton back = null!;
    [Child("Window/Buttons/GameButton_Map/Face/Icon")] private readonly Image backIcon = null!;
    [Child("Window/Buttons/GameButton_Map/Face/Text")] private readonly Text backText = null!;
    [Child("Window/Buttons/GameButton_Next")] private readonly GameButton next = null!;
    [Child("Window/Buttons/GameButton_Next/Face/Text")] private readonly Text nextText = null!;
    [Child("Window/Buttons/GameButton_Next/Face/Price")] private readonly SceneObject price = null!;
    [Child("Window/Buttons/GameButton_Next/Face/Price/Text")] private readonly Text priceText = null!;

    private static readonly Colour More = Colour.Parse("#2F8A2B"), Fewer = Colour.Parse("#C93A28");

    private Param param;
    private WayOn? onward;

    private FightEnding Ending => FightEnding.Of(param.BattleType);

    private int? Score => param.Medals ?? param.WarPoints;

    private List<DBonus> Rewards => param.DDropInfo ?? [];

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        OnTap(close, Leave);
        OnTap(back, LeadBack);
        OnTap(next, GoOn);
        foreach (var (index, row) in adviceRows.Index()) OnTap(row.Go, () => Follow(advice[index]));
    }

    protected override void OnData()
    {
        param = Data as Param? ?? default;
        if (IsOpen) ShowResult();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.SCHumanUpdate, experience.Refresh);
        Listen(ApplicationCMD.SCHumanUpdate, ShowPrice);
        ShowResult();
    }

    protected override void OnClose()
    {
        base.OnClose();
        PlayerModel.Instance.IsLevelUp = false;
    }

    protected override void GoBack() => Ending.Leave(param.MissonID);

    /// <summary>The button leads where it says, also from a result that came late and lies over another screen.</summary>
    private void LeadBack()
    {
        if (!BlackTransitionsManager.IsChangingScreen) LeaveFor(null);
    }

    private void ShowResult()
    {
        title.Value = GameText.Of(param.IsWin ? "result_won" : "result_lost");
        won.Active = param.IsWin;
        lost.Active = !param.IsWin;
        ShowWays();
        frame.Height = param.IsWin ? ShowVictory() : ShowDefeat();
    }

    private void ShowWays()
    {
        var (textKey, icon) = Ending.WayBack(param.MissonID);
        backText.Value = GameText.Of(textKey);
        backIcon.Sprite = AssetManager.Instance.LoadSpriteItem("icons", icon);
        onward = Ending.Onward(param);
        next.SceneObject.Active = onward is not null;
        if (onward is null) return;
        nextText.Value = GameText.Of(onward.TextKey);
        price.Active = onward.Energy > 0;
        ShowPrice();
    }

    private void ShowPrice()
    {
        var energy = onward?.Energy ?? 0;
        priceText.Value = NumHelper.ToNumberString(energy);
        priceText.Colour = PlayerModel.Instance.PveEnergy >= energy ? Colour.White : EnergyKind.ShortColour;
    }

    private void Follow(Advice chosen)
    {
        if (chosen.Go is null)
        {
            GoOn();
            return;
        }

        JumpManager.Instance.EnterHomeScreen(isMask: true, isHideAllWindow: true);
        Then(chosen.Go);
    }

    private void GoOn()
    {
        if (Ended is not null && onward is { IsHere: true }) WindowManager.LeaveWindow(Id, onward.Go);
        else LeaveFor(onward?.Go);
    }

    private void LeaveFor(Action? go)
    {
        GoBack();
        Then(go);
    }

    private void Then(Action? go)
    {
        if (IsOpen && !BlackTransitionsManager.IsChangingScreen) Close();
        if (go is not null) AfterArrival(go);
    }

    /// <summary>The heroes who fought. When the tutorial shows its fight again, only the team is known.</summary>
    private List<ConfContractHero> Cast()
    {
        var rows = Ended?.Heroes.Select(hero => hero.Card.Sn) ?? BattleServerModel.Instance.Heroes;
        List<ConfContractHero> cast = [.. rows.Select(ConfContractHero.Get).OfType<ConfContractHero>()];
        var teams = EditTeamNewModel.Instance;
        return cast.Count > 0 ? cast : [.. teams.GetTeamData(teams.LastPveAttackTeamId).Heroes.Select(hero => hero.ConfContract)];
    }

    private void ShowCast(HeroDisplayHandle[] places, string move)
    {
        var cast = Cast();
        var first = (places.Length - cast.Count) / 2;
        foreach (var (index, place) in places.Index())
        {
            var hero = cast.ElementAtOrDefault(index - first);
            place.Transform.Parent!.SceneObject.Active = hero is not null;
            if (hero is not null) place.SetData(hero, isMutation: false, () => place.bodyGraphic?.Play(move));
        }
    }

    /// <summary>The medals of a raid, or the points of a war.</summary>
    private void ShowScore(SceneObject row, Image icon, Text amount)
    {
        row.Active = Score is not null;
        icon.Sprite = AssetManager.Instance.LoadSpriteItem("icons", param.WarPoints is null ? "Medal" : "Star");
        amount.Value = $"{(Score > 0 ? "+" : "")}{NumHelper.ToNumberString(Score ?? 0)}";
        amount.Colour = Score < 0 ? Fewer : More;
    }
}
