namespace Tessaroon.Client;

/// <summary>Connects the server's two words on the tutorial to its data.</summary>
public sealed class SCGuideHandler : MessageHandler
{
    /// <summary>The tutorial has its own copy of these battles.</summary>
    [Receives]
    public void OnSCNewPlayerBattle(SCNewPlayerBattle message) => GuideDataManager.RecoverMapLevelGuideData();

    [Receives]
    public void OnSCComleteNewGuide(SCComleteNewGuide message)
    {
        if (message.result) GuideDataManager.Instance.OnSCCompleteGuide(message);
        else Log.Error($"新手引导完成返回错误:{message.errorCode}");
    }
}
