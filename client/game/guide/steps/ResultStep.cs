namespace Tessaroon.Client;

/// <summary>Enters the win of a fight without the server, shows what it has brought, and waits for the tap that leaves it.</summary>
internal sealed class ResultStep(ConfGuideClient row, Window_GuideMask mask) : TapStep(row, mask)
{
    private bool hasOpened;

    /// <summary>The server may still be sending the fights to a player who comes back here.</summary>
    public override void Update()
    {
        if (!hasOpened && GuideOfflineManager.Instance.battleResultList is not null) Open();
        if (hasOpened) base.Update();
    }

    private void Open()
    {
        hasOpened = true;
        var level = ConfGuidePlayerData.Get(Row.sn)?.missionId ?? 0;
        if (GuideOfflineManager.Instance.GetSCBattleResult(level) is not { } result)
        {
            Trouble = $"there is no result of level {level}";
            return;
        }

        SCBattleHandler.SetBattleResultData(result);
        GuideDataManager.LevelEnd(level, ConfLevelInfo.Get(level)?.firstDropID ?? 0);
    }
}
