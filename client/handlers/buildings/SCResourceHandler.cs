namespace Tessaroon.Client;

/// <summary>Takes the answer to a purchase of missing goods with gems. The goods, or the reason of a refusal, come separately.</summary>
public sealed class SCResourceHandler : MessageHandler
{
    [Receives]
    public void OnSCExchangeResourcesResult(SCExchangeResourcesResult message)
    {
        var kind = (ExchangeKind)message.funcType;
        if (!message.success) Log.Info($"资源兑换和操作一步接口返回失败 funcType = {message.funcType}");
        else if (HeroGrowthModel.IsFarewell(kind)) NotificationManager.Instance.Notify(ApplicationCMD.HeroBreakUpWindowRefresh);
    }

    /// <summary>The client works out what is missing by itself.</summary>
    [Receives]
    public void OnSCFuncNeedResource(SCFuncNeedResource message) { }
}
