namespace Tessaroon.Client;

/// <summary>Hands the tutorial's fight and its end to the data of the tutorial.</summary>
public sealed class SCGuideHandler : MessageHandler
{
    /// <summary>Brings the fights and their results before the tutorial plays them.</summary>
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
