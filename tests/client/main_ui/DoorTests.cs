namespace Tessaroon.Client.Tests;

public sealed class DoorTests : CityTest
{
    private static bool isOffered;
    private static int openings;

    private readonly Door always = new(() => { }, () => true);
    private readonly Door gated =
        Door.Of(typeof(DoorTests), new SideButtonAttribute("Moon", 1) { Gate = nameof(Gate), Opener = nameof(Enter) });

    public DoorTests()
    {
        isOffered = false;
        openings = 0;
        new MadeUpPlayer().LogIn();
        MadeUpCity.New();
        Open();
    }

    private static bool Gate => isOffered;
    private static SceneObject Face => UIFaceManager.GetUIElement(UIFaceType.MAINMENU)!.ViewRoot!;

    [Fact]
    public void The_right_column_has_no_gaps_and_follows_its_gates()
    {
        Face.GetBelow<SideColumn>()!.Show([new("Moon", gated, () => 3720), new("Mail", always)]);
        var moon = Face.Find("Side/Slots/Moon")!;
        var mail = Face.Find("Side/Slots/Mail")!.Transform;
        var top = mail.AnchoredPosition.Y;
        Assert.False(moon.Active);

        isOffered = true;
        Host.StepSeconds(0.1f);
        Hand.Tap(moon);

        Assert.Equal(top, moon.Transform.AnchoredPosition.Y);
        Assert.True(mail.AnchoredPosition.Y < top - moon.Transform.Height);
        Assert.Equal("1h 02m", moon.Find<Text>("Time/Text")!.Value);
        Assert.Equal(1, openings);
    }

    [Fact]
    public void A_dock_button_comes_with_its_gate_and_calls_its_opener()
    {
        Face.GetBelow<Dock>()!.Show([new("Bag", "bag_title", always), new("Map", "bag_title", gated)]);
        Assert.Null(Face.Find("Dock/Slots/Map"));

        isOffered = true;
        Host.StepSeconds(0.1f);
        Hand.Tap(Face.Find("Dock/Slots/Map")!);

        Assert.Equal(1, openings);
    }

    [Fact]
    public void A_gate_of_the_wrong_type_is_named()
    {
        var mark = new PlacedButtonAttribute(MainPlace.Chat) { Gate = nameof(Enter) };
        Assert.Contains("DoorTests.Enter", Assert.Throws<InvalidOperationException>(() => Door.Of(typeof(DoorTests), mark)).Message);
    }

    private static void Enter() => openings++;
}
