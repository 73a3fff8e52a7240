using System.Collections;

namespace Tessaroon.Client;

/// <summary>The end of a fight: what it has brought or what would help. Closing it by any means leaves the battle screen.</summary>
[Window(WindowType.Window_BattleResult)]
public sealed partial class Window_BattleResultScript : UIWindow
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

    /// <summary>The window comes up while the player still taps the fight, and those taps must not lead past it.</summary>
    private readonly QuestionGuard guard = new();

    private Param param;
    private WayOn? onward;

    /// <summary>Null when the result is of an earlier session.</summary>
    private Fight? fight;

    public override bool IsAutoClose => false;

    private FightEnding Ending => FightEnding.Of(param.BattleType);

    private int? Score => param.Medals ?? param.WarPoints;

    private List<DBonus> Rewards => param.DDropInfo ?? [];

    public override void OnBack() => Leave();

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        OnTap(close, Leave);
        OnTap(back, GoBack);
        OnTap(next, GoOn);
        foreach (var (index, row) in adviceRows.Index()) OnTap(row.Go, () => Follow(advice[index]));

        void OnTap(GameButton button, Action action) => button.Clicked += () =>
        {
            if (guard.Passes()) action();
        };
    }

    protected internal override bool OnTapBeside() => !guard.Passes();

    protected override void OnData()
    {
        param = Data as Param? ?? default;
        fight = FightEnding.ShownFight;
        if (IsOpen) ShowResult();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        guard.Arm();
        Listen(ApplicationCMD.SCHumanUpdate, ShowLevel);
        ShowResult();
    }

    protected override void OnClose()
    {
        base.OnClose();
        PlayerModel.Instance.IsLevelUp = false;

        if (fight is not null) RunTimer.Instance.StartRoutine(LeaveWhenAlone(fight, Ending, param.MissonID));
        fight = null;
    }

    internal static bool IsChangingScreen => BlackTransitionsManager.Instance.State != TransitionsState.None;

    internal static IEnumerator AfterArrival(Action go)
    {
        var session = Session.Instance;
        yield return Wait.NextFrame;
        yield return Wait.Until(() => !IsChangingScreen && !IsComing(WindowType.Window_ChapterInfo));
        if (session == Session.Instance) go();

        static bool IsComing(int window) => WindowManager.IsActive(window) && !WindowManager.IsOpen(window);
    }

    /// <summary>If all windows were closed because another screen is coming, that screen is the one to show.</summary>
    private static IEnumerator LeaveWhenAlone(Fight ended, FightEnding ending, int level)
    {
        yield return Wait.NextFrame;
        yield return Wait.Until(() => WindowManager.CurrentWindow < 0 || HasGone());
        if (!HasGone()) ending.Leave(level);

        bool HasGone() => ended != FightEnding.ShownFight || IsChangingScreen;
    }

    /// <summary>Over the battle screen it stays until the way to the next one has closed it, behind the black.</summary>
    private void Leave()
    {
        if (IsChangingScreen) return;
        if (fight is not null && fight == FightEnding.ShownFight) Ending.Leave(param.MissonID);
        else Close();
    }

    /// <summary>The button leads where it says, also from a result that came late and lies over another screen.</summary>
    private void GoBack()
    {
        if (!IsChangingScreen) LeaveFor(null);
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
        priceText.Value = NumHelper.ToNumberString(onward.Energy);
    }

    private void Follow(Advice chosen)
    {
        if (chosen.Go is null)
        {
            if (onward is not null) GoOn();
            else LeaveFor(() => WindowManager.ShowWindow(WindowType.Window_EditTeam));
            return;
        }

        JumpManager.Instance.EnterHomeScreen(isMask: true, isHideAllWindow: true);
        Then(chosen.Go);
    }

    private void GoOn()
    {
        if (fight is not null && onward is { IsHere: true }) WindowManager.LeaveWindow(Id, onward.Go);
        else LeaveFor(onward?.Go);
    }

    private void LeaveFor(Action? go)
    {
        Ending.Leave(param.MissonID);
        Then(go);
    }

    private void Then(Action? go)
    {
        if (IsOpen && !IsChangingScreen) Close();
        if (go is not null) RunTimer.Instance.StartRoutine(AfterArrival(go));
    }

    /// <summary>The heroes who fought; of an earlier session only the last team is known.</summary>
    private List<ConfContractHero> Cast() => fight is null
        ? [.. EditTeamNewModel.Instance.GetTeamData(EditTeamNewModel.Instance.LastPveAttackTeamId).Heroes.Select(hero => hero.ConfContract)]
        : [.. fight.Heroes.Select(hero => ConfContractHero.Get(hero.Card.Sn)).OfType<ConfContractHero>()];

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
