namespace Tessaroon.Client;

/// <summary>The talents that heroes learn at the College: whether they are open, their trees, and what learned ones add up to.</summary>
public sealed partial class TalentModel : Singleton<TalentModel>, ISessionState
{
    /// <summary>From this rank on a hero's window offers talents.</summary>
    public const int HeroOpenTalentRankLevel = 2;

    private readonly HashSet<long> onTalentTab = [];

    /// <summary>What a talent raises. Rates are in hundredths of a percent.</summary>
    public enum StatType
    {
        AtkNum = TalentStats.Attack,
        HpNum = TalentStats.Health,
        DefNum = TalentStats.Defence,
        AtkRate = TalentStats.AttackRate,
        HpRate = TalentStats.HealthRate,
        DefRate = TalentStats.DefenceRate,
        ReviceAddRate = 7,
        PowerAddRate = 8,
        CritAddRate = 9,
    }

    public int talentUnlockCastleLevel => GameConstants.TALENT_UNLOCK_CASTLE_LEVEL.Value;

    /// <summary>Built anew at each look, as the tables may have been loaded again since.</summary>
    public Dictionary<int, TalentTreeData> talentTreeDict => ReadTrees();

    public bool TalentSwitch => ApplicationModel.Instance.GetSwitch("talent_system_close") == "0";

    public static List<int> FilterTalent(IEnumerable<int> talent, int rank, int level, int specialLevel) =>
        Talents.InForce(LoadedRows.Instance, talent, rank, level, specialLevel);

    public bool IsOpen() => HomeModel.Instance.StrongholdLevel >= talentUnlockCastleLevel;

    /// <summary>True while the City Hall is too low for talents, which the player is told.</summary>
    public bool TalentLockTip()
    {
        if (IsOpen()) return false;
        if (GuideManager.Instance.IsForceGuide) return true;
        var tip = new Window_FunctionOpenTip.Param(
            "building_name_011", "UI_Window_talent_unlock_reason", IconType: IconType.BuildingFunction, Icon: "Ui_building_btn_talent");
        WindowManager.ShowWindow(WindowType.Window_FunctionOpenTip, tip);
        return true;
    }

    /// <summary>True while the server has talents switched off, which the player is told.</summary>
    public bool TalentCloseTip()
    {
        if (TalentSwitch) return false;
        var tips = TipManager.Instance;
        tips.Dialog("Function_close_title", "Function_close_text_tips", "UI_Window_HeroLevelUpResult_04", tips.HideDialog, isClose: true);
        return true;
    }

    public TalentTreeData? GetTreeData(int treeId) => talentTreeDict.GetValueOrDefault(treeId);

    public int GetCollegeBuildingLevel() => HomeModel.Instance.GetBuildings(eBuildingType.College).FirstOrDefault()?.level ?? 1;

    /// <summary>Only the player's own list remembers the page; the ids of other heroes may be anybody's.</summary>
    public bool IsOpenTalentTab(long heroId, OpenHeroInfoType openHeroInfoType) =>
        openHeroInfoType == OpenHeroInfoType.FromHeroList && onTalentTab.Contains(heroId);

    public void OnSessionEnded() => onTalentTab.Clear();

    private static Dictionary<int, TalentTreeData> ReadTrees()
    {
        var trees = new Dictionary<int, TalentTreeData>();
        foreach (var cell in ConfTalentGrid.array)
        {
            trees.TryAdd(cell.talentGridId, new(cell.talentGridId));
            trees[cell.talentGridId].SetNode(cell.row, cell.column);
        }

        return trees;
    }
}
