namespace Tessaroon.Client.Tests;

public sealed class GuideDialogTests : ShellTest
{
    private const int Sunrise = 100001, Greeting = 100100, Pippa = 180002, LiaAgain = 10000001;

    private readonly RecordedGuide guide = new();
    private readonly SceneObject view;
    private readonly Window_GuideDialog dialog;

    public GuideDialogTests() : base(new MadeUpPlayer { Name = "<b>Ann" })
    {
        view = RecordedGuide.View(GameUINames.GuideDialog);
        dialog = new(view, guide);
    }

    [Fact]
    public void The_words_are_typed_out_with_the_name_as_plain_text()
    {
        Show(Greeting);
        var label = view.Find<Text>("LeftUpperDialog/Dialog/Image/DialogText")!;
        Assert.Equal($"Good morning, {Markup.Escape("<b>Ann")}. Let me show you around.", label.Value);
        Host.StepSeconds(0.3f);
        Assert.InRange(label.VisibleCharacters, 5, 12);
        Host.StepSeconds(3);
        Assert.Equal(label.Value.Length, label.VisibleCharacters);
        Assert.Equal(1, label.Colour.A, 0.01f);
    }

    [Theory]
    [InlineData(Greeting, "RightLowerNext/NextBtn", "next")]
    [InlineData(Greeting, "BgImage", "next")]
    [InlineData(Sunrise, "MiddleDialog", "next")]
    [InlineData(Greeting, "LeftLowerSkip/SkipBtn", "report 100100 skip")]
    public void A_tap_anywhere_goes_on_unless_it_skips(int row, string path, string heard)
    {
        Show(row, skipId: 999999);
        Host.StepSeconds(0.5f);
        Hand.Tap(view.Find(path)!);
        Assert.Equal(heard, string.Join(' ', guide.Heard));
    }

    [Fact]
    public void A_speaker_stays_is_grey_while_another_talks_and_leaves_at_closing()
    {
        var lia = view.Find<HeroDisplayHandlePool>("LeftRole/Anim/Image_Body")!;
        Show(Greeting);
        Assert.False(view.Find("LeftLowerSkip")!.Active);
        Host.StepUntil(() => lia.bodyGraphic is not null);
        Host.StepSeconds(1);
        var figure = lia.bodyGraphic!;
        var place = lia.Transform.WorldPosition;

        Show(Pippa);
        Assert.NotEqual(Colour.White, figure.Colour);
        Show(LiaAgain);
        Host.Step();
        Assert.Same(figure, lia.bodyGraphic);
        Assert.Equal(Colour.White, figure.Colour);
        Assert.Equal(place, lia.Transform.WorldPosition);

        dialog.Close();
        Assert.Null(lia.bodyGraphic);
        Assert.False(dialog.IsOpen());
        Assert.False(view.Active);
    }

    private void Show(int row, int skipId = 0) => dialog.SetDialog(new() { dialogId = row, skipId = skipId });
}
