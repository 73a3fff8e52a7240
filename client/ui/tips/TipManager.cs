namespace Tessaroon.Client;

/// <summary>Owns the small pop-ups that are no windows: tips, floating messages, dialogs and the signs of the network.</summary>
/// <remarks>Each view is made on first use and kept. One whose template the content does not have shows nothing.</remarks>
public sealed partial class TipManager : Singleton<TipManager>, ISessionState
{
    private readonly Dictionary<int, SceneObject> uiMap = [];

    /// <summary>Hides tips and floating messages. Dialogs and the signs of the network stay.</summary>
    public static void HideAllTips()
    {
        if (Existing is not { } tips) return;
        tips.CloseTips();
        tips.HideErrorTip();
        tips.HideRevertEnergyTip();
        tips.HideUseItemTip();
    }

    /// <summary>The channel for every refusal and error. At most one message a second is shown.</summary>
    public void ShowErrorTip(string? errorID, float tipHeight = 0, bool isKey = true) =>
        Show(TipsType.ErrorTips)?.Get<Window_DriftMessageScript>()?.OnOpen(errorID, tipHeight, isKey);

    /// <param name="img">"2" is the token of the war, anything else energy.</param>
    public void ShowRevertEnergyTip(string errorID, string numtext, string img, float tipHeight = 0, bool isKey = true) =>
        Show(TipsType.RevertEnergyTips)?.Get<Window_DriftImageMessageScript>()?.OnOpen(errorID, numtext, img, tipHeight, isKey);

    /// <summary>Names the new level and the gifts of all levels on the way to it.</summary>
    public void ShowLevelUpTip(int oldLevel, int newLevel) => Show(TipViews.LevelUp)?.Get<LevelUpDrift>()?.OnOpen(oldLevel, newLevel);

    public void HideErrorTip() => Made(TipsType.ErrorTips)?.Get<DriftView>()?.ClearTra();

    public void HideRevertEnergyTip() => Made(TipsType.RevertEnergyTips)?.Get<DriftView>()?.ClearTra();

    public void HideUseItemTip() => Made(TipsType.UseItemTips)?.Get<DriftView>()?.ClearTra();

    /// <summary>Texts may be keys. The button only runs the action, which has to hide the dialog.</summary>
    /// <param name="isClose">Whether the player may also leave it without the button.</param>
    public void Dialog(string? title, string? msg, string? btn, Action? callBack, bool isClose) =>
        Show(TipsType.Dialog)?.Get<DialogBox>()?.OnOpen(title, msg, btn, callBack, isClose);

    /// <summary>For the server's messages. Its close button always works.</summary>
    public void SystemDialog(string? title, string? msg, string? btn, Action? callBack, bool isClose) =>
        Show(TipViews.SystemDialog)?.Get<DialogBox>()?.OnOpen(title, msg, btn, callBack, isClose);

    public void HideDialog() => HideBox(TipsType.Dialog);

    public void HideSystemDialog() => HideBox(TipViews.SystemDialog);

    public void WifiTips() => Show(TipsType.WifiTips);

    public void HideWifiTips() => Hide(TipsType.WifiTips);

    /// <summary>Holds back the pointer at once, and shows itself only when the wait grows noticeable.</summary>
    public void WaitTips() => Show(TipsType.WaitTips)?.Transform.MoveFirst();

    public void HideWaitTips() => Hide(TipsType.WaitTips);

    public void ShowTipsLoginBroadcast(string resultName)
    {
        if (Show(TipViews.Broadcast) is not { } view) return;
        view.GetBelow<LoginBroadcast>()?.AddName(resultName);
        view.Transform.MoveFirst();
    }

    /// <summary>The view of a <see cref="TipsType"/> while it is on the screen.</summary>
    public SceneObject? Shown(int id) => Made(id) is { Active: true } view ? view : null;

    /// <summary>The dialog that the player has to answer first.</summary>
    internal DialogBox? FrontDialog =>
        new[] { Shown(TipsType.Dialog), Shown(TipViews.SystemDialog) }.MaxBy(view => view?.Transform.SiblingIndex)?.Get<DialogBox>();

    void ISessionState.OnSessionEnded()
    {
        CloseTips();
        Made(TipViews.Broadcast)?.GetBelow<LoginBroadcast>()?.End();
    }

    private static SceneObject? addUIElement(string pathName, LayerType layerType)
    {
        var path = ResourcePath.GetUITemplatePath(pathName);
        if (LayerManager.UIRootObject is null || !ResourcesManager.instance.Contains(path, AssetNames.TemplateExtension)) return null;
        var view = AssetManager.Instance.LoadOneAssetItemWithPathAndExt<SceneObject>(path, AssetNames.TemplateExtension)?.CopyOffStage();
        if (view is null) return null;
        view.Active = false;
        LayerManager.AddToLayer(layerType, view);
        return view;
    }

    /// <summary>A view is gone when its layer was emptied.</summary>
    private SceneObject? Made(int id) => uiMap.GetValueOrDefault(id) is { IsDestroyed: false } view ? view : null;

    private SceneObject? Show(int id)
    {
        if ((Made(id) ?? addUIElement(TipViews.TemplateOf(id), TipViews.LayerOf(id))) is not { } view) return null;
        uiMap[id] = view;
        view.Transform.MoveLast();
        view.Active = true;
        return view;
    }

    private void Hide(int id) => Made(id)?.Active = false;

    private void HideBox(int id)
    {
        Made(id)?.Get<DialogBox>()?.OnClose();
        Hide(id);
    }
}
