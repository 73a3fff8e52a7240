namespace Tessaroon.Client;

/// <summary>A window above an alliance's page. Its cross, the back key and a tap beside it lead to the window that opened it.</summary>
public abstract class AllianceSideWindow : UIWindow
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton closeButton = null!;

    /// <summary>The data of a list that comes back from a player's profile, and stays where it was.</summary>
    protected static readonly object Back = new();

    public override bool IsAutoClose => false;

    protected static AllianceModel Model => AllianceModel.Instance;

    /// <summary>Whether it closes when the player leaves the alliance or is dismissed.</summary>
    protected virtual bool IsForMembers => false;

    /// <summary>Opens a side window. A page stays open below it; another side window has to make way, and comes back.</summary>
    public static void OpenFrom(int openerId, object? openerData, int windowId, object? data)
    {
        var isPage = openerId is WindowType.Window_Alliance or WindowType.Window_AllianceCreated or WindowType.Window_Rank;
        WindowMemoryManager.ShowWindow(isPage ? 0 : openerId, openerData, windowId, data);
    }

    public override void OnBack() => GoBack();

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        closeButton.Clicked += GoBack;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        if (IsForMembers) Listen(ApplicationCMD.ALLIANCE_LEAVE, Close);
    }

    protected internal override bool OnTapBeside()
    {
        GoBack();
        return true;
    }

    protected virtual void GoBack() => WindowMemoryManager.HideWindow(Id);
}
