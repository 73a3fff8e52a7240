namespace Tessaroon.Client;

/// <summary>The menu of the war map.</summary>
public sealed class AllianceWarMenuTipScript : TipBubble
{
    [Child("GameButton1")] private readonly GameButton GameButton1 = null!;
    [Child("GameButton2")] private readonly GameButton GameButton2 = null!;
    [Child("GameButton3")] private readonly GameButton GameButton3 = null!;

    private Action? m_Callback1, m_Callback2, m_Callback3;

    public void InitUI(Vector2 point, Action? first, Action? second, Action? third)
    {
        m_Callback1 = first;
        m_Callback2 = second;
        m_Callback3 = third;
        PopUpAtWorld(point);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        GameButton1.Clicked += () => Choose(m_Callback1);
        GameButton2.Clicked += () => Choose(m_Callback2);
        GameButton3.Clicked += () => Choose(m_Callback3);
    }

    private static void Choose(Action? action)
    {
        TipManager.Instance.HideAllianceWarTips();
        EventHelper.Do(action);
    }
}
