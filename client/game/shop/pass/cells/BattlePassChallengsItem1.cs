namespace Tessaroon.Client;

/// <summary>The banner above the quests that offers the paid track.</summary>
public sealed class BattlePassChallengsItem1 : ShopCell
{
    [Child("GameButton_Activate")] private readonly GameButton GameButton_Activate = null!;
    private Action? m_Callback;

    public void SetData(Action? callback) => m_Callback = callback;

    protected override void Connect() => GameButton_Activate.Clicked += () => m_Callback?.Invoke();
}
