namespace Tessaroon.Client;

/// <summary>A button for each tip, floating message, dialog and confirmation, and for the pop-up queue.</summary>
public sealed class GalleryTips
{
    private const float NetworkSeconds = 2.5f, QueueSeconds = 0.2f;

    private static readonly MessageQueueType[] Queued =
        [MessageQueueType.Rate, MessageQueueType.BuyGemSuccess, MessageQueueType.AllianceWarResults];

    private readonly SceneContext scene;

    private GalleryTips(SceneContext scene)
    {
        this.scene = scene;
        TipScenes.Prepare(scene);
        var page = scene.Show("Gallery/Tips");
        foreach (var button in page.Find("Window/List")!.GetAllBelow<GameButton>()) button.Clicked += () => Show(button);
    }

    private static TipManager Tips => TipManager.Instance;
    private static MessageQueueManager Queue => MessageQueueManager.Instance;

    [Scene("gallery/tips", Icon = "icons/Info", Rank = 14)]
    public static void Show(SceneContext scene) => _ = new GalleryTips(scene);

    private void Show(GameButton button)
    {
        if (TipScenes.Samples.TryGetValue(button.Name, out var tip)) tip(button.Transform.WorldPosition);
        else if (DialogScenes.Samples.TryGetValue(button.Name, out var dialog)) dialog();
        else if (button.Name == "Waiting") ShowAWhile(Tips.WaitTips, Tips.HideWaitTips);
        else if (button.Name == "Network") ShowAWhile(Tips.WifiTips, Tips.HideWifiTips);
        else FillQueue();
    }

    private void ShowAWhile(Action show, Action hide)
    {
        show();
        DelayedCalls.Add(scene, NetworkSeconds, hide);
    }

    /// <summary>Pop-ups wait for the home screen, so it lies beneath the page until the last has been seen.</summary>
    private void FillQueue()
    {
        scene.ShowWindow(ScreenType.HOME_SCREEN);
        ShopModel.Instance.gemQueue.Enqueue(80);
        foreach (var type in Queued) Queue.AddMessage(type, isCheck: false);
        DelayedCalls.Cancel(scene, LeaveWhenEmpty);
        DelayedCalls.Add(scene, 0, LeaveWhenEmpty, QueueSeconds);
    }

    private void LeaveWhenEmpty()
    {
        if (WindowManager.CurrentWindow != WindowNavigator.None || Queued.Any(Queue.IsContainKey)) return;
        ScreenManager.HideAllScreen();
        DelayedCalls.Cancel(scene, LeaveWhenEmpty);
    }
}
