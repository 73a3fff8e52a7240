namespace Tessaroon.Client;

/// <summary>The player's artifacts by their ids, in the order in which they came.</summary>
public sealed class ArtifactModel : Singleton<ArtifactModel>, ISessionState
{
    /// <summary>A hero who joins a team is given no artifact with fewer stars.</summary>
    public const int BattleLowestStar = 3;

    private readonly OrderedDictionary<int, ArtifactData> m_ArtifactDataDict = [];

    public bool IsOpen => HomeModel.Instance.StrongholdLevel >= GameConstants.ARTIFACT_NEED_CASTLE_LEVEL.Value;
    public bool HasArtifactFurnace => HomeModel.Instance.GetMaxLevelBuilding(eBuildingType.ArtifactFurnace) is not null;

    /// <summary>The server has switched artifacts off.</summary>
    public bool IsArtifactSwitch => ApplicationModel.Instance.GetSwitch("equipment_special_control") == "1";

    public List<ArtifactData> GetArtifactDatas() => [.. m_ArtifactDataDict.Values];

    public List<ArtifactData> GetArtifactDatas(int removeId) => [.. m_ArtifactDataDict.Values.Where(artifact => artifact.Id != removeId)];

    public ArtifactData? GetArtifactData(int id) => m_ArtifactDataDict.GetValueOrDefault(id);

    /// <summary>Those that a hero of the element can carry.</summary>
    public List<ArtifactData> GetSameRelationArtifact(int relation) =>
        [.. m_ArtifactDataDict.Values.Where(artifact => artifact.ConfArtifacts is { use: not 0 } kind && kind.relation == relation)];

    /// <summary>If artifacts are switched off, it also tells the player.</summary>
    public bool IsArtifactClose()
    {
        if (!IsArtifactSwitch) return false;
        var tips = TipManager.Instance;
        tips.Dialog("Function_close_title", "Function_close_text_tips", "UI_Window_HeroLevelUpResult_04", tips.HideDialog, isClose: true);
        return true;
    }

    /// <summary>Whether heroes show a place for an artifact.</summary>
    public bool CheckArtifactOpen() => true;

    /// <summary>The best artifact for a hero that is not placed yet, or 0.</summary>
    /// <param name="teamTroops">Its values are the artifacts that are placed.</param>
    public int GetTeamArtifactId(Dictionary<int, int> teamTroops, int relation, int star) => !IsOpen ? 0 : (
        from artifact in GetSameRelationArtifact(relation)
        let kind = artifact.ConfArtifacts!
        where kind.star >= BattleLowestStar && kind.star <= star && !teamTroops.ContainsValue(artifact.Id)
        orderby artifact.Power descending, kind.star descending, artifact.Level descending, kind.sn
        select artifact.Id).FirstOrDefault();

    [Uncalled]
    public string GetEffectName(int relation) => $"hero_effect_bg_light_{GlowOf(relation)}_artifact";

    [Uncalled]
    public string GetCardEffectName(int relation) => $"hero_effect_bg_light_{GlowOf(relation)}_card_artifact";

    public void OnSCEquipmentInit(SCEquipmentInit? message)
    {
        if (message is null) return;
        m_ArtifactDataDict.Clear();
        message.equipments.ForEach(SetArtifactData);
    }

    public void SetArtifactData(DEquipment? record)
    {
        if (record is null) return;
        if (GetArtifactData(record.id) is { } known) known.SetArtifactData(record);
        else m_ArtifactDataDict.Add(record.id, ArtifactData.From(record));
    }

    public void RemoveArtifactData(int id) => m_ArtifactDataDict.Remove(id);

    public void OnSCEquipmentUpdate(SCEquipmentUpdate? message)
    {
        if (message is null) return;
        message.add.ForEach(SetArtifactData);
        message.mod.ForEach(SetArtifactData);
        message.del.ForEach(RemoveArtifactData);
        NotificationManager.Instance.Notify(ApplicationCMD.SCEquipmentUpdate, message);
    }

    public void OnSCEquipmentLevelUp(SCEquipmentLevelUp? message) => PassOn(message?.result, ApplicationCMD.SCEquipmentLevelUp, message);

    public void OnSCEquipmentUpgrade(SCEquipmentUpgrade? message) => PassOn(message?.result, ApplicationCMD.SCEquipmentUpgrade, message);

    public void OnSCEquipmentLock(SCEquipmentLock? message) => PassOn(message?.result, ApplicationCMD.SCEquipmentLock, message);

    public void ClearNewState()
    {
        foreach (var artifact in m_ArtifactDataDict.Values) artifact.IsNew = false;
    }

    public void OnSessionEnded() => m_ArtifactDataDict.Clear();

    private static string GlowOf(int relation) => relation switch { 1 => "red", 2 => "green", 3 => "blue", 4 => "purple", _ => "gold" };

    private static void PassOn(bool? result, string key, msg_base? answer)
    {
        if (result == true) NotificationManager.Instance.Notify(key, answer);
    }
}
