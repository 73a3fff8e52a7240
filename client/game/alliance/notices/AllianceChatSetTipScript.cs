namespace Tessaroon.Client;

/// <summary>The menu of the alliance's room: the block list.</summary>
public sealed class AllianceChatSetTipScript : TipBubble
{
    [Child("blockPlayerBtn")] private readonly GameButton blockPlayerBtn = null!;

    public void InitCommonTipUI(Vector2 point) => PopUpAtWorld(point);

    protected override void OnAwake()
    {
        base.OnAwake();
        blockPlayerBtn.Clicked += OnShowBlockPlayerList;
    }

    private static void OnShowBlockPlayerList()
    {
        TipManager.Instance.HideAllianceChatSetTip();
        WindowManager.ShowWindow(WindowType.Window_ChatBlockList);
    }
}
