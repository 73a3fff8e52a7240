/*
 * Checks the city screen as a whole: its plots against the table, what lies in front, and what
 * survives covering, closing and reopening. Covering sends SET_SCREEN_ACTIVE with false and keeps
 * the city's pictures. HideScreen closes the city and drops its buildings, and with dispose its
 * listeners and camera go too. Reopening has to build the buildings anew but gives the same player
 * the last camera view.
 */
namespace Tessaroon.Client.Tests;

public class HomeScreenTests : CityTest
{
    [Fact]
    public void Each_row_has_its_plot_and_the_camera_can_bring_it_near_the_middle()
    {
        Open();

        // Names are the keys here, so two places with the same name would already fail.
        var places = Near.Find("ScenePos")!.Transform.Children.ToArray().ToDictionary(place => place.SceneObject.Name, place => place.LocalPosition);
        Assert.Distinct(places.Values);
        // A camera at x shows the map at -x divided by the scale, so the upper ends of the range
        // give the first corner. At scale 1.5 that is 1107 / 1.5 = 738 to either side; vertically
        // 460 screen units are granted beyond the range, which gives about -737 to 799.
        var (first, last) = (Reached(Camera.XRange.Y, Camera.YRange.Y + 460), Reached(Camera.XRange.X, Camera.YRange.X - 460));
        foreach (var plot in ConfBuildingDefaultSpace.array)
        {
            // Each place found is taken out, so what remains after the loop has no row in the
            // table.
            Assert.True(places.Remove($"Pos{plot.sn}", out var place), $"Screen_Home.xml has no place for the plot {plot.sn}.");
            var step = Lattice.FromMap(place);
            Assert.True((step.X + step.Y) % 2 == 0, $"The plot {plot.sn} stands on a street: e and n must add up to an even number.");
            Assert.True(
                step.X >= first.X && step.X <= last.X && step.Y >= first.Y && step.Y <= last.Y,
                $"The camera cannot bring the plot {plot.sn} near the middle: "
                + $"e must lie between {first.X:0.0} and {last.X:0.0}, n between {first.Y:0.0} and {last.Y:0.0}.");
        }

        Assert.True(places.Count == 0, $"CityRows has no plot for {string.Join(", ", places.Keys)} of Screen_Home.xml.");

        static Vector2 Reached(float x, float y) => Lattice.FromMap(new Vector2(-x, -y) / Camera.CurrentScale);
    }

    [Fact]
    public void What_stands_lower_on_the_map_is_in_front_whatever_its_parent()
    {
        Open();
        var plot = Near.Find("ScenePos/Pos1006")!;
        var walker = new SceneObject("Walker", Near.Find("PersonContainer")!.Transform).Add<Image>().Transform;
        walker.Size = new(80);
        List<SceneObject> hits = [];

        foreach (var (north, isInFront) in new[] { (5, false), (-5, true) })
        {
            // Positive is up: five above the plot puts the walker behind it, five below in front.
            // The hits are read front to back, so the lower index is in front.
            walker.LocalPosition = plot.Transform.LocalPosition + new Vector2(0, north);
            HitTest.All(Hand.Middle(plot), hits, untouchableToo: true);
            Assert.Equal(isInFront, hits.IndexOf(walker.SceneObject) < hits.IndexOf(plot.Find("Wasteland")!));
        }
    }

    [Fact]
    public void The_city_rests_under_a_full_window_and_after_closing_holds_no_buildings()
    {
        var screen = Open();
        var first = screen.GetBuildingMgr();

        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SET_SCREEN_ACTIVE, false);
        Assert.False(Near.ActiveInHierarchy);
        ScreenManager.HideScreen(ScreenType.HOME_SCREEN, dispose: false);
        Assert.Null(screen.GetBuildingMgr());

        Assert.NotSame(first, Open().GetBuildingMgr());
        Assert.True(Near.ActiveInHierarchy);
        // More than one child would mean that reopening had added the water a second time.
        Assert.Equal(1, Near.Find("Near_Bg/WaterEffectContainer")!.Transform.ChildCount);
    }

    [Fact]
    public void The_city_keeps_its_pictures_while_one_window_after_the_other_covers_it()
    {
        Open();
        Host.Settle();
        Host.Step();
        var seen = Near.GetAllBelow<Image>().Select(image => image.Sprite).First(sprite => sprite is { IsShown: true, IsMissing: false })!;
        Cover(true);
        Host.StepSeconds(1);
        // The city is uncovered and covered again with no frame between; the second wait must not
        // make it let go of its pictures.
        Cover(false);
        Cover(true);
        Host.StepSeconds(1);
        // Retiring leaves a sprite ready while the city holds it; after the close the same call
        // releases it.
        seen.Retire();
        Assert.True(seen.IsReady);

        Cover(false);
        Host.Step();
        ScreenManager.HideScreen(ScreenType.HOME_SCREEN, dispose: false);
        Host.StepSeconds(1);
        seen.Retire();
        Assert.False(seen.IsReady);

        static void Cover(bool isCovered) => NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SET_SCREEN_ACTIVE, !isCovered);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_camera_stays_where_it_was_only_for_the_same_player(bool isAnotherPlayer)
    {
        Open();
        var first = (Camera.Point, Camera.CurrentScale);
        Camera.SetScale(2);
        Jump(new(100, 100));
        var last = (Camera.Point, Camera.CurrentScale);

        ScreenManager.HideScreen(ScreenType.HOME_SCREEN, dispose: false);
        // The end of the session drops the remembered view, so the city opens with its first view
        // and not at scale 2 and (100, 100).
        if (isAnotherPlayer) Session.End();
        Open();
        Assert.Equal(isAnotherPlayer ? first : last, (Camera.Point, Camera.CurrentScale));
    }

    [Fact]
    public void An_event_without_a_number_means_that_every_answer_of_the_help_desk_is_read()
    {
        Open();
        var settings = WindowManager.Navigator.ShowWindowNow(WindowType.Window_GameSetting)!.ViewRoot!;
        SceneObject[] badges = [Near.Find("OtherPos/Pos2002/ServiceBuilding/Chat")!, settings.Find("Rect_Support/GameButton_Support/new")!];
        // The badges are lit first, so that the event without a number has something to turn off.
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.GET_UNREAD_SERVICE_MSG_COUNT, 3);
        Assert.All(badges, badge => Assert.True(badge.Active));

        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.GET_UNREAD_SERVICE_MSG_COUNT);
        Assert.All(badges, badge => Assert.False(badge.Active));
    }

    [Fact]
    public void A_disposed_city_hears_nothing_any_more()
    {
        Open();
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.GET_UNREAD_SERVICE_MSG_COUNT, 3);
        Assert.True(Near.Find("OtherPos/Pos2002/ServiceBuilding/Chat")!.Active);

        ScreenManager.HideScreen(ScreenType.HOME_SCREEN, dispose: true);
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.GET_UNREAD_SERVICE_MSG_COUNT, 0);

        // The last event said 0, so a count still at 3 shows that the disposed city did not take
        // it up.
        Assert.Equal(3, PlayerModel.Instance.serviceUnReadMsgCount);
        Assert.Null(GlobalConstants.ScreenMoveCtl);
    }
}
