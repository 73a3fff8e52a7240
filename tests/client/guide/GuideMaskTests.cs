namespace Tessaroon.Client.Tests;

public sealed class GuideMaskTests : ShellTest
{
    private readonly RecordedGuide guide = new();
    private readonly SceneObject view;
    private readonly Window_GuideMask mask;
    private readonly GameButton target, other;

    public GuideMaskTests()
    {
        target = AddButton("target", new(-200, -500));
        other = AddButton("other", new(200, -500));
        view = RecordedGuide.View(GameUINames.GuideMask);
        mask = new(view, guide);
    }

    private Rect Hole => view.Find("MaskTarget")!.Transform.BoundsIn(target.Transform.Parent);

    [Theory]
    [InlineData(true, "target")]
    [InlineData(false, "")]
    public void In_a_forced_step_only_a_tap_through_an_open_hole_counts(bool isOpen, string heard)
    {
        Point(isOpen);
        mask.SetArrow(target.Transform, 0);
        mask.SetText1("guide_next", -500);
        Hand.Tap(other.SceneObject);
        Hand.Tap(Hand.Middle(target.SceneObject) + new Vector2(0, 54));
        Hand.Tap(target.SceneObject);
        Assert.Equal(heard, string.Join(' ', guide.Heard));
    }

    [Theory]
    [InlineData(false, 0, "background remove other")]
    [InlineData(false, 100102, "background other")]
    [InlineData(true, 0, "")]
    public void A_chapter_guide_lets_a_tap_beside_the_hole_pass(bool opensFunction, int buttonsStep, string heard)
    {
        guide.IsChapterGuide = true;
        guide.IsFunctionOpenGuide = opensFunction;
        other.TriggerGuideID = buttonsStep;
        Point();
        Hand.Tap(other.SceneObject);
        Assert.Equal(heard, string.Join(' ', guide.Heard));
    }

    [Fact]
    public void A_passing_tap_ends_at_the_backdrop_of_a_modal_window()
    {
        guide.IsChapterGuide = true;
        AddPicture("ModalBlocker", other.Transform.LocalPosition);
        Point();
        Hand.Tap(other.SceneObject);
        Assert.Equal(["background", "remove"], guide.Heard);
    }

    [Fact]
    public void A_button_pressed_through_the_mask_comes_up_when_the_finger_lifts_elsewhere()
    {
        guide.IsGuide = false;
        Point();
        Hand.Press(other.SceneObject);
        Assert.True(other.IsPressed);
        Hand.MoveTo(new(540, 1500));
        Hand.Release();
        Assert.False(other.IsPressed);
        Assert.DoesNotContain("other", guide.Heard);
    }

    [Theory]
    [InlineData(0.5f, 1, eGuideFingerOperate.None, -300, -550, 200, 100)]
    [InlineData(0, 1, eGuideFingerOperate.None, -200, -500, 200, 100)]
    [InlineData(1, 2, eGuideFingerOperate.None, -600, -700, 400, 200)]
    [InlineData(0.5f, 0.2f, eGuideFingerOperate.None, -300, -550, 200, 100)]
    [InlineData(0.5f, 1, eGuideFingerOperate.L_R, -275, -575, 300, 150)]
    [InlineData(0.5f, 1, eGuideFingerOperate.T_B, -275, -725, 150, 300)]
    public void The_hole_fits_target_and_gesture(float pivot, float scale, eGuideFingerOperate gesture, int x, int y, int width, int height)
    {
        target.Transform.Pivot = new(pivot);
        target.Transform.LocalPosition = new(-200, -500);
        target.Transform.Scale = new(scale);
        mask.SetMask(target.Transform, true, Vector2.One, true, gesture, true);
        Assert.InRange(Vector2.Distance(new(x, y), Hole.Min), 0, 0.1f);
        Assert.InRange(Vector2.Distance(new(width, height), Hole.Size), 0, 0.1f);
    }

    [Fact]
    public void The_hole_follows_its_target_and_clearing_frees_the_screen()
    {
        Point();
        var before = Hand.Middle(target.SceneObject);
        target.Transform.LocalPosition = new(0, 400);
        other.Transform.LocalPosition = new(-200, -500);
        mask.UpdatePos();
        Hand.Tap(before);
        Hand.Tap(target.SceneObject);
        mask.Clear();
        Hand.Tap(before);
        Assert.Equal(["target", "other"], guide.Heard);
    }

    [Theory]
    [InlineData(true, "next")]
    [InlineData(false, "")]
    public void The_cover_swallows_taps_and_goes_on_only_with_its_button(bool hasButton, string heard)
    {
        mask.TransparentCover();
        mask.TransparentCoverGameButton(hasButton);
        Hand.Tap(target.SceneObject);
        Assert.Equal(heard, string.Join(' ', guide.Heard));
    }

    [Fact]
    public void A_hint_goes_on_by_its_button_and_darkens_as_asked()
    {
        mask.SetText2("guide_next", 200, isBlack: false);
        Host.StepSeconds(0.5f);
        Assert.Equal(0.02f, view.Find<HollowOutMask>("MaskBg")!.Colour.A, 0.01f);
        Hand.Tap(target.SceneObject);
        Hand.Tap(view.Find("GuideText2/NextBtn")!);
        Assert.Equal(["next"], guide.Heard);
    }

    [Fact]
    public void A_speaker_may_be_named_by_a_hero_row()
    {
        var hero = ConfContractHero.array[0];
        var display = view.Find<HeroDisplayHandlePool>("Speaker")!;
        mask.SetSpeaker(new() { leftHeroSn = hero.sn, leftRoleRes = "Lia", leftRoleScale = 1 });
        Host.StepUntil(() => display.bodyGraphic is not null);
        Assert.Equal(hero.normalBody, display.loadResName);
        Assert.False(display.bodyGraphic!.Frozen);
    }

    [Fact]
    public void The_border_of_a_new_function_does_not_come_after_the_mask_was_cleared()
    {
        guide.Id = 30000002;
        var border = view.Find("effect_btnFrame_1")!;
        Point();
        Assert.True(border.Active);
        mask.ShowHideBlackM(true);
        mask.Clear();
        Host.StepSeconds(0.5f);
        Assert.False(border.Active);
    }

    [Fact]
    public void The_posting_sheet_hands_one_tap_on_and_leaves()
    {
        var sheet = AddPicture("Sheet", target.Transform.LocalPosition);
        sheet.Add<GuidePostEvent>();
        Hand.Tap(target.SceneObject);
        Assert.Equal(["target"], guide.Heard);
        Assert.False(sheet.Active);
        Assert.False(target.IsPressed);
    }

    [Fact]
    public void The_glow_of_a_button_keeps_pulsing()
    {
        var glow = RecordedGuide.View(VP_GuideMainCity_BtnEff.Template).Get<Image>()!;
        Host.StepSeconds(0.8f);
        Assert.Equal(1, glow.Colour.A, 0.01f);
        Host.StepSeconds(0.82f);
        Assert.InRange(glow.Colour.A, 0.19f, 0.5f);
        Host.StepSeconds(0.8f);
        Assert.Equal(1, glow.Colour.A, 0.01f);
    }

    private static SceneObject AddPicture(string name, Vector2 position)
    {
        var picture = new SceneObject(name, LayerManager.GetLayerContainer(LayerType.WindowLayer));
        picture.Transform.Size = new(200, 100);
        picture.Transform.LocalPosition = position;
        picture.Add<Image>();
        return picture;
    }

    private GameButton AddButton(string name, Vector2 position)
    {
        var button = AddPicture(name, position).Add<GameButton>();
        button.Clicked += () => guide.Heard.Add(name);
        return button;
    }

    private void Point(bool isOpen = true)
    {
        mask.SetMask(target.Transform, true, Vector2.One, isOpen, eGuideFingerOperate.None, true,
            maskBgClick: () => guide.Heard.Add("background"));
        Host.StepSeconds(0.3f);
    }
}
