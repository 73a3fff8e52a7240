namespace Tessaroon.Client;

/// <summary>One artifact: its values, its skills, its lock, and the two ways to grow.</summary>
[Window(WindowType.Window_ArtifactInfo, "Window_Artifact/Window_ArtifactInfo", Level = 10)]
public sealed class Window_ArtifactInfoScript : UIWindow
{
    private static readonly (string Path, string Title, string Text, float Below)[] Tips =
    [
        ("Rect_Power", "ui_tips_title_Power", "ui_tips_artifact_content_Power", 0.8f),
        ("Rect_Stars", "ui_tips_title_Rarity", "ui_tips_artifact_content_Rarity", 0.7f),
        ("Level/Now", "UI_Window_HeroInfoScript_01", "ui_tips_content_artifact_Level", 0.5f),
        ("Rect_Attack", BuffKind.Attack.TitleKey, BuffKind.Attack.TextKey, 0.5f),
        ("Rect_Defence", BuffKind.Defence.TitleKey, BuffKind.Defence.TextKey, 0.5f),
        ("Rect_Hp", BuffKind.Health.TitleKey, BuffKind.Health.TextKey, 0.5f),
        ("Rect_Rank", "UI_Artifact_Panel_Evolution_txt", "ui_tips_content_artifact_Ascension", 0.6f),
    ];

    [Child("Window")] private readonly SceneObject page = null!;
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Window/Stage")] private readonly ElementStage stage = null!;
    [Child("Window/Image_Icon")] private readonly ArtifactPicture picture = null!;
    [Child("Window/Element/Icon")] private readonly Image element = null!;
    [Child("Window/Image_XP")] private readonly SceneObject learningBadge = null!;
    [Child("Window/Lock")] private readonly LockButtons locks = null!;
    [Child("Window/Rect_Stars/Row")] private readonly SceneObject[] stars = null!;
    [Child("Window/Rect_Power/Text")] private readonly Text power = null!;
    [Child("Window/Level")] private readonly LevelBar levelBar = null!;
    [Child("Window/Rect_Rank")] private readonly RankRow rank = null!;
    [Child("Window/Rect_Attack/Value/Text")] private readonly Text attack = null!;
    [Child("Window/Rect_Defence/Value/Text")] private readonly Text defence = null!;
    [Child("Window/Rect_Hp/Value/Text")] private readonly Text health = null!;
    [Child("Window/Rect_Skill/Rect_Skills")] private readonly ArtifactEvolveSkillItem1Script[] skills = null!;
    [Child("Window/Rect_Skill/Text_Desc")] private readonly Text noSkills = null!;
    [Child("Window/Buttons/GameButton_LevelUp")] private readonly GameButton levelUp = null!;
    [Child("Window/Buttons/GameButton_Evolve")] private readonly GameButton evolve = null!;
    [Child("Window/Buttons/GameButton_OK")] private readonly GameButton ok = null!;
    [Child("Window/Buttons/GameButton_OK_All")] private readonly GameButton okAll = null!;
    [Child("Window/SummonInfoObj")] private readonly SceneObject summonNote = null!;

    private Param asked;
    private ArtifactData m_ArtifactData = null!;

    /// <summary>For one of the player's own: with its lock and both ways to grow.</summary>
    public static void OpenToGrow(ArtifactData artifact) =>
        WindowManager.ShowWindow(WindowType.Window_ArtifactInfo, new Param(ArtifactInfoType.AIT_Two, artifact, IsShowLock: true));

    protected override void OnInit()
    {
        close.Clicked += () => Leave(null);
        ok.Clicked += () => Leave(asked.OKClick);
        okAll.Clicked += () => Leave(asked.OKAllClick);
        levelUp.Clicked += () => Grow(WindowType.Window_ArtifactLevelUp, new Window_ArtifactLevelUpScript.Param(m_ArtifactData));
        evolve.Clicked += () => Grow(WindowType.Window_ArtifactEvolve, new Window_ArtifactEvolveScript.Param(m_ArtifactData));
        levelUp.onUnEnableClick += () => TipManager.Instance.ShowErrorTip("hero_fully_grown");
        evolve.onUnEnableClick += () => TipManager.Instance.ShowErrorTip(
            m_ArtifactData.SkillIds.Count > 0 ? "hero_at_top_rank" : "artifact_without_skills");
        locks.Wished += locked => Net.Send(new CSEquipmentLock { targetId = m_ArtifactData.Id, locked = locked }, isWait: true);
        foreach (var tip in Tips)
        {
            var button = page.Find<GameButton>(tip.Path)!;
            button.Clicked += () =>
                RewardDetails.ShowWords(tip.Title, tip.Text, button.Transform.WorldPosition - new Vector2(0, tip.Below));
        }
    }

    protected override void OnData()
    {
        asked = (Param)Data!;
        m_ArtifactData = asked.ArtifactData;
        UpdateView();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.SCEquipmentUpdate, FollowCollection);
    }

    private void Leave(Action? action)
    {
        action?.Invoke();
        WindowMemoryManager.HideWindow(Id);
    }

    private void Grow(int window, object data)
    {
        if (!ArtifactModel.Instance.IsOpen)
        {
            TipManager.Instance.ShowErrorTip("bag_Artifact_Unlock_txt");
            return;
        }

        GiveWay(() => WindowManager.ShowWindow(window, data));
    }

    private void FollowCollection()
    {
        m_ArtifactData = ArtifactModel.Instance.GetArtifactData(m_ArtifactData.Id) ?? m_ArtifactData;
        UpdateView();
    }

    private void UpdateView()
    {
        var artifact = m_ArtifactData;
        ShowButtons(artifact);
        ShowValues(artifact);
        ArtifactSkillRow.Show(skills, artifact, (row, place, skill) => row.SetData(place, artifact, artifact.ConfArtifacts, skill));
        noSkills.SceneObject.Active = artifact.SkillIds.Count == 0;
        noSkills.SetI18N(artifact.IsForLearning ? "artifact_for_learning" : "artifact_without_skills");
        learningBadge.Active = artifact.IsForLearning;
        title.Value = artifact.Name;
        picture.Show(artifact);
        if (artifact.ConfArtifacts is not { } kind) return;
        stage.Show(kind.relation);
        element.SetSprite(IconType.HeroTypeIcon, ConfRelation.Get(kind.relation)?.cardIElement);
        stars.ShowFirst(kind.star);
    }

    private void ShowValues(ArtifactData artifact)
    {
        power.Value = NumHelper.ToNumberString(artifact.Power);
        attack.Value = NumHelper.ToNumberString(artifact.Stats.Attack);
        defence.Value = NumHelper.ToNumberString(artifact.Stats.Defence);
        health.Value = NumHelper.ToNumberString(artifact.Hp);
        levelBar.Show(artifact.Level, artifact.Exp, artifact.ExpToLeaveLevel);
        rank.SceneObject.Active = artifact.SkillIds.Count > 0;
        rank.Show(artifact.Rank, artifact.SkillIds.Count);
    }

    private void ShowButtons(ArtifactData artifact)
    {
        levelUp.SceneObject.Active = evolve.SceneObject.Active = asked.ArtifactInfoType == ArtifactInfoType.AIT_Two;
        levelUp.SetButtonEnable(artifact.CanLevelUp);
        evolve.SetButtonEnable(artifact.CanEvolve);
        ok.SceneObject.Active = asked.ArtifactInfoType == ArtifactInfoType.AIT_One;
        okAll.SceneObject.Active = asked.OKAllClick is not null;
        summonNote.Active = asked.IsFromSummon;
        locks.Show(asked.IsShowLock && !asked.IsFromSummon, artifact.Locked);
    }

    public record struct Param(
        ArtifactInfoType ArtifactInfoType, ArtifactData ArtifactData, bool IsShowLock = false, bool IsFromSummon = false,
        Action? OKClick = null, Action? OKAllClick = null);
}
