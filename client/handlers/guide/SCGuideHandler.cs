namespace Tessaroon.Client;

/// <summary>Connects the server's two words on the tutorial to its data.</summary>
public sealed class SCGuideHandler : MessageHandler
{
    /// <summary>The fights of the tutorial with their results, all at once and ahead.</summary>
    [Receives]
    public void OnSCNewPlayerBattle(SCNewPlayerBattle message)
    {
        GuideOfflineManager.Instance.battleList = message.info;
        GuideOfflineManager.Instance.battleResultList = message.results;
        GuideDataManager.RecoverMapLevelGuideData();
    }

    [Receives]
    public void OnSCComleteNewGuide(SCComleteNewGuide message)
    {
        if (message.result) GuideDataManager.Instance.OnSCCompleteGuide(message);
        else Log.Error($"新手引导完成返回错误:{message.errorCode}");
    }
}
