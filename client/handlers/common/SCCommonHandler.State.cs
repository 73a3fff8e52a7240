namespace Tessaroon.Client;

public sealed partial class SCCommonHandler
{
    private static NotificationManager Events => NotificationManager.Instance;

    [Receives]
    public void OnSCGameSwitchList(SCGameSwitchList message)
    {
        var switches = ApplicationModel.Instance;
        switches.SetSwitch(message.switchs);
        HeroModel.Instance.RefreshHeroData();
        EditTeamNewModel.Instance.RefreshTeamAddData();

        var httpMethod = switches.ListsThisVersion(SwitchConstants.HTTP_REQUEST_METHOD_LIB_NEW_VERSION) ? 1 : 0;
        Settings.Set(GlobalConstants.HttpMethod, httpMethod);
        Log.Info($"GlobalConstants.HttpMethod======{httpMethod}");

        if (switches.GetNewSpecialSwitch(SwitchConstants.FIRST_PAY_GIFT_SPECIAL_CONTROL)) Events.Notify(ApplicationCMD.MAIN_UI_GIFT_UPDATE);
        Events.Notify(ApplicationCMD.SERVER_SWITCH_UPDATE);
        Events.Notify(ApplicationCMD.S3_STAGE_CLOSE);
    }

    [Receives]
    public void OnSCAbTestInit(SCAbTestInit message) => ApplicationModel.Instance.SetAbTest(message.tests);

    [Receives]
    public void OnSCHumanBuffInit(SCHumanBuffInit message)
    {
        Log.Info("OnSCHumanBuffInit=======");
        var buffs = ItemModel.Instance.HumanBuffDic;
        buffs.Clear();
        foreach (var buff in message.buffs) buffs[buff.id] = buff;
        Events.Notify(ApplicationCMD.ADD_RES_UPDATE);
    }

    [Receives]
    public void OnSCHumanBuffUpdate(SCHumanBuffUpdate message)
    {
        Log.Info("OnSCHumanBuffUpdate=======");
        WatchtowerModel.Instance.Settle();
        var buffs = ItemModel.Instance.HumanBuffDic;
        foreach (var id in message.del) buffs.Remove(id);
        foreach (var buff in message.add) buffs[buff.id] = buff;
        foreach (var buff in message.mod.Where(buff => buffs.ContainsKey(buff.id))) buffs[buff.id] = buff;
        if (!message.add.Exists(buff => buff.type == (int)HumanBuffType.Resources)) return;
        TipManager.Instance.ShowErrorTip("use_relic_success");
        Events.Notify(ApplicationCMD.ADD_RES_UPDATE);
    }

    [Receives]
    public void OnSCGetNftPriceInfo(SCGetNftPriceInfo message)
    {
        ItemModel.Instance.NftPriceInfo = message;
        Events.Notify(ApplicationCMD.OnSCNFTPrice);
    }
}
