namespace Tessaroon.Client;

/// <summary>The scene above the chapter missions. It moves on as missions are done, and arrows page through the chapter's scenes.</summary>
public sealed class ChapterMissionTop : Component
{
    private const int TailAbove = 1, TailRight = 4;

    [Child("Sample")] private readonly HeroDisplayHandle heroDisplayTemplate = null!;
    [Child("Heroes")] private readonly Transform heroModelParent = null!;
    [Child("Plate/Number/Text")] private readonly Text chapterNumText = null!;
    [Child("Plate/Name")] private readonly Text chapterName = null!;
    [Child("Bubble/Text")] private readonly Text bubbleText = null!;
    [Child("Landmark")] private readonly Image chapterBg = null!;
    [Child("Bubble")] private readonly Image bubbleBg = null!;
    [Child("Back")] private readonly GameButton leftArrowBtn = null!;
    [Child("On")] private readonly GameButton rightArrowBtn = null!;

    private readonly List<HeroDisplayHandle> _heroDisplayHandles = [];
    private ConfChapterInfo? _confChapterInfo;

    public static ConfChapterInfo? GetConfChapterInfo(int chapter, int completed) =>
        ConfChapterInfo.array.Where(row => row.chapter == chapter && row.taskFinshNum <= completed).MaxBy(row => row.taskFinshNum);

    public void SetData(int chapter, int completed)
    {
        chapterNumText.Value = $"{chapter}";
        SetTop(GetConfChapterInfo(chapter, completed));
    }

    protected override void OnAwake()
    {
        leftArrowBtn.Clicked += () => SetTop(Neighbour(isLeft: true));
        rightArrowBtn.Clicked += () => SetTop(Neighbour(isLeft: false));
    }

    /// <summary>The displays lose their figures.</summary>
    protected override void OnDisable() => _confChapterInfo = null;

    private ConfChapterInfo? Neighbour(bool isLeft) => _confChapterInfo switch
    {
        null => null,
        var shown when isLeft => GetConfChapterInfo(shown.chapter, shown.taskFinshNum - 1),
        var shown => ConfChapterInfo.array.Where(row => row.chapter == shown.chapter && row.taskFinshNum > shown.taskFinshNum)
            .MinBy(row => row.taskFinshNum),
    };

    private void SetTop(ConfChapterInfo? scene)
    {
        if (scene is null || scene == _confChapterInfo) return;
        _confChapterInfo = scene;
        chapterName.Value = GameText.Of(scene.chapterName);
        ShowLandmark(scene);
        ShowBubble(scene);
        ShowHeroes(scene);
        leftArrowBtn.SceneObject.Active = Neighbour(isLeft: true) is not null;
        rightArrowBtn.SceneObject.Active = Neighbour(isLeft: false) is not null;
    }

    private void ShowLandmark(ConfChapterInfo scene)
    {
        chapterBg.SetSprite(IconType.MissionIcon, scene.backPng);
        var anchor = new Vector2(0.5f, scene.backPngPivot);
        chapterBg.Transform.Place(anchor, anchor, anchor, new(scene.backPngXPos, scene.backPngYpos), chapterBg.Sprite?.Size ?? default);
        chapterBg.Transform.Scale = new(scene.backPngScale);
    }

    private void ShowBubble(ConfChapterInfo scene)
    {
        bubbleBg.SceneObject.Active = scene.bubbleText.Length > 0;
        if (scene.bubbleText.Length == 0) return;
        bubbleBg.Transform.Size = new(scene.bubbleWidth, scene.bubbleHeight);
        bubbleBg.Transform.AnchoredPosition = new(scene.bubbleXPos, scene.bubbleYPos);
        bubbleText.Value = GameText.Of(scene.bubbleText);
        // The text is mirrored a second time, so that only the bubble's tail moves.
        var mirror = Vector2.One;
        if (scene.bubbleType is [_, TailRight, ..]) mirror.X = -1;
        if (scene.bubbleType is [TailAbove, ..]) mirror.Y = -1;
        bubbleBg.Transform.Scale = bubbleText.Transform.Scale = mirror;
    }

    private void ShowHeroes(ConfChapterInfo scene)
    {
        var count = new[] { scene.heroImg.Length, scene.scale.Length, scene.isMirror.Length, scene.xPos.Length, scene.yPos.Length }.Min();
        if (count < scene.heroImg.Length) Log.Error($"A list of the chapter scene {scene.sn} is too short");
        while (_heroDisplayHandles.Count < count)
            _heroDisplayHandles.Add(heroDisplayTemplate.SceneObject.Copy(heroModelParent).Get<HeroDisplayHandle>()!);
        foreach (var (index, display) in _heroDisplayHandles.Index())
        {
            display.SceneObject.Active = index < count;
            if (index >= count) continue;
            if (ConfContractHero.Get(scene.heroImg[index]) is { } hero) display.SetData(hero, false);
            else Log.Error($"confHero is null:{scene.heroImg[index]}");
            display.Transform.LocalPosition = new(scene.xPos[index], scene.yPos[index]);
            display.Transform.Scale = scene.scale[index] * new Vector2(scene.isMirror[index] == 1 ? -1 : 1, 1);
        }
    }
}
