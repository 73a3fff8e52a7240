namespace Tessaroon.Client;

/// <summary>Hears how paying a shortfall with gems went. What was bought, and the reason for a refusal, come in messages of their own.</summary>
public sealed class SCResourceHandler : MessageHandler
{
    [Receives]
    public void OnSCExchangeResourcesResult(SCExchangeResourcesResult message)
    {
        if (!message.success) Log.Info($"资源兑换和操作一步接口返回失败 funcType = {message.funcType}");
    }

    /// <summary>The client works out what is missing by itself.</summary>
    [Receives]
    public void OnSCFuncNeedResource(SCFuncNeedResource message) { }
}
