namespace Tessaroon.Client;

/// <summary>Keeps a send button off for a second after each sending.</summary>
public sealed class ChatSendScript : Component
{
    private const float PauseSeconds = 1;

    private string inputStr = "";
    private bool isPausing;

    public GameButton sendBtn => field ??= Get<GameButton>()!;

    /// <summary>Call it with every change of the field: the button is on while there is something to send.</summary>
    public void Follow(string text)
    {
        inputStr = text;
        if (!isPausing) EnableBtn();
    }

    public void StartInvoke(string text)
    {
        StopInvoke();
        inputStr = text;
        isPausing = true;
        sendBtn.SetButtonEnable(false);
        CallLater(PauseSeconds, EnableBtn);
    }

    public void EnableBtn()
    {
        isPausing = false;
        sendBtn.SetButtonEnable(!string.IsNullOrWhiteSpace(inputStr));
    }

    public void StopInvoke()
    {
        isPausing = false;
        CancelCalls();
    }
}
