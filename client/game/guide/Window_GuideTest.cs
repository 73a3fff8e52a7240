namespace Tessaroon.Client;

/// <summary>The panel with which a tester steers the guides: it names the step, ends the tutorial, hurries, and breaks the line.</summary>
public sealed class Window_GuideTest : Component
{
    public const string Template = "Developer/GuideTest";
    private const int FirstFight = 101001, Fast = 3;

    /// <summary>All groups of heroes that a guide may have put into the city.</summary>
    private static readonly int[] HeroGroups = [0, 1, 2, 3, 4, 5, 6, 7, 8];

    private readonly GuideTestPanel panel = new();

    private SceneObject? view;
    private bool isWanted;

    private static GuideManager Guide => GuideManager.Instance;

    private static bool IsFast => MathF.Abs(Time.Scale - 1) > 0.01f;

    /// <summary>The panel is hidden until it is asked for, since development builds are also played.</summary>
    [DebugAction("Guide: steer the steps")]
    public static void Toggle()
    {
        foreach (var tester in Stage.FindAll<Window_GuideTest>()) tester.isWanted = !tester.isWanted;
    }

    protected override void OnFrame()
    {
        var isShown = isWanted && Guide.IsGuide;
        if (view.IsAlive) view.Active = isShown;
        else if (isShown) Make();
        if (!view.IsAlive || !view.Active) return;
        panel.Step.Value = $"当前引导Id =={Guide.Id}";
        panel.SpeedText.Value = IsFast ? "正常速度" : "三倍速";
    }

    private static void Quit()
    {
        if (Guide.IsLocalGuideBattle && ScreenManager.CurrentScreen == ScreenType.BATTLE_SCREEN)
        {
            ScreenManager.HideScreen(ScreenType.BATTLE_SCREEN);
            JumpManager.Instance.EnterHomeScreen(false, true);
        }

        Settings.Set(GuideManager.EndedByTesterKey, 1);
        SDKManager.Instance.SubmitData(SDKConstants.EVENT_USERGUIDE_COMPLETE, "", "", "", "");
        RedDotManager.Instance.Clear();
        GuideDataManager.RecoverGuideData(FirstFight);
        GuideDataManager.ClearLocalHeroData();
        Guide.Clear(false);
        Guide.ShowQuestionDialog();
        NotificationManager.Instance.Notify(ApplicationCMD.DESTORY_HOME_ROLE, HeroGroups);
    }

    private void Make()
    {
        view = UIHelper.AddChild(
            LayerManager.GetLayerContainer(LayerType.TopLayer).SceneObject,
            ResourcesManager.instance.Load<SceneObject>(ResourcePath.GetUITemplatePath(Template)));
        view.Bind(panel);
        panel.Quit.Clicked += Quit;
        panel.Speed.Clicked += () => Time.Scale = IsFast ? 1 : Fast;
        panel.Reconnect.Clicked += () =>
        {
            if (!BattleManager.Instance.IsInBattle) NetConnectManager.Instance.UnConnectTipLoginError();
        };
    }
}
