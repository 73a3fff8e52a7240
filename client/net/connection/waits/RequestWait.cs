namespace Tessaroon.Client;

/// <summary>Watches the latest request of one connection. Any message on that connection counts as its answer.</summary>
public abstract class RequestWait<T> : Singleton<T> where T : RequestWait<T>, new()
{
    public const float TimeOut = 10;

    private const int FramesBetweenChecks = 30;

    private float waitTime;
    private int awaited;

    public bool isWait { get; private set; }

    public virtual void Remove() => isWait = false;

    public void Update()
    {
        if (!isWait || Time.FrameCount % FramesBetweenChecks != 0 || Time.Real - waitTime <= TimeOut) return;
        Log.Info($"[{typeof(T).Name}] === request timeout  msgId ={MsgHandler.GetMsgdef(awaited)}");
        Remove();
        OnTimeOut(awaited);
    }

    protected void Begin(int msgId)
    {
        isWait = true;
        awaited = msgId;
        waitTime = Time.Real;
    }

    protected abstract void OnTimeOut(int msgId);
}
