namespace Tessaroon.Game.Tests;

public sealed class DragTests : GameTest
{
    private const int FarmPlot = 1004;
    private const string Medallion = "Icon/Appointment";

    private static readonly Vector2 Way = new(90, 60);
    private static readonly float[] Shares = [0.1f, 0.35f, 0.6f, 0.85f];

    private static ScreenMoveCtl Camera => GlobalConstants.ScreenMoveCtl!;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_drag_from_any_kind_of_thing_moves_the_city_and_opens_nothing(bool isGrown)
    {
        if (isGrown) Player.Command("grow me");
        Player.LogInAgain();
        Player.Wait(1);
        var front = WindowManager.CurrentWindow;
        HashSet<string> kinds = [];

        foreach (var view in Views())
        {
            LookAt(view);
            foreach (var point in Grid())
            {
                if (KindAt(point) is not { } kind || !kinds.Add(kind)) continue;

                Player.Drag(point, Way);
                Player.Wait(0.5f);
                Assert.True(Vector2.Distance(view, Camera.Point) > Way.Length() / 2, $"The city stands still under {kind}.");
                Assert.True(WindowManager.CurrentWindow == front, $"A drag from {kind} opens {WindowManager.CurrentWindow}.");
                LookAt(view);
            }
        }

        Assert.Contains($"{nameof(HomeScreenElement)}:Appointment", kinds);
    }

    [Fact]
    public void A_drag_that_begins_right_where_a_balloon_was_tapped_moves_the_city()
    {
        Player.LogInAgain(after: TimeSpan.FromHours(13));
        Player.LookAt(FarmPlot);
        var spot = Hand.Middle(CitySteps.BalloonOn(FarmPlot, BalloonType.ResHarvest)!.SceneObject);
        var view = Camera.Point;

        Player.Tap(spot);
        Player.Drag(spot, Way);

        Assert.Contains(Player.Sent, message => message is CSCollectBuilding);
        Assert.True(Vector2.Distance(view, Camera.Point) > Way.Length() / 2);
    }

    [Fact]
    public void The_medallion_opens_its_window_on_a_tap_but_not_during_a_swap()
    {
        Player.Tap(Medallion);
        Player.Window(WindowType.Window_HeroAppointTrainNFT);
        Player.Escape();

        var farm = Player.Find(Medallion).GetAbove<HomeBuilding>()!.buildingData;
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.START_RELOCATE, farm);
        Player.Window(WindowType.Window_BuildingRelocate);
        Player.Tap(Medallion);
        Player.Wait(0.5f);
        Assert.False(Player.IsOpen(WindowType.Window_HeroAppointTrainNFT));
    }

    /// <summary>Null for what is no part of the city.</summary>
    private static string? KindAt(Vector2 point)
    {
        if (Pointer.ObjectAt(point) is not { } hit) return null;
        var element = hit.GetAbove<HomeScreenElement>();
        if (element is null && !hit.Transform.IsWithin(Camera.TargetTf)) return null;
        return $"{element?.GetType().Name}:{string.Concat(hit.Name.Where(char.IsLetter))}";
    }

    /// <summary>All over the city, but clear of the edges, from which the camera springs back.</summary>
    private static IEnumerable<Vector2> Views() =>
        from x in Shares
        from y in Shares
        select new Vector2(float.Lerp(Camera.XRange.X, Camera.XRange.Y, x), float.Lerp(Camera.YRange.X, Camera.YRange.Y, y));

    private static IEnumerable<Vector2> Grid() =>
        from row in Enumerable.Range(0, 36)
        from column in Enumerable.Range(0, 20)
        select new Vector2(column, row) * 48;

    private void LookAt(Vector2 view)
    {
        Camera.Point = view;
        Camera.UpdatePosition(isMove: false, isInnerLimit: false);
        Player.Wait(0.1f);
    }
}
