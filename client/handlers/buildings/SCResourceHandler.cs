namespace Tessaroon.Client;

/// <summary>Hears how paying a shortfall with gems went. What it bought, or why not, comes in messages of its own.</summary>
public sealed class SCResourceHandler : MessageHandler
{
    [Receives]
    public void OnSCExchangeResourcesResult(SCExchangeResourcesResult message)
    {
        if (!message.success) Log.Info($"资源兑换和操作一步接口返回失败 funcType = {message.funcType}");
        else if (HeroGrowthModel.IsFarewell(message.funcType)) NotificationManager.Instance.Notify(ApplicationCMD.HeroBreakUpWindowRefresh);
    }

    /// <summary>The client works out what is missing by itself.</summary>
    [Receives]
    public void OnSCFuncNeedResource(SCFuncNeedResource message) { }
}
