/*
 * Checks what flies over the city: flocks of birds that come by themselves, and a dragon. The
 * tests let time pass through the host and compare positions and presence before and after, with
 * the city open, closed or covered.
 */
namespace Tessaroon.Client.Tests;

public class SkyTests : CityTest
{
    [Fact]
    public void A_flock_comes_by_itself_crosses_to_the_right_and_the_next_waits_for_its_time()
    {
        var birds = Open().Birds;
        Host.StepSeconds(1.5f);
        Assert.Null(birds.InFlight);
        // The first flock has no fixed second, so the loop looks once a second, up to 22 times,
        // and stops when one is there.
        for (var second = 0; second < 22 && birds.InFlight is null; second++) Host.StepSeconds(1);

        var flock = birds.InFlight!;
        var from = birds.InFlight!.Transform.LocalPosition;
        Host.StepSeconds(10);
        // 1100 in 10 seconds makes 110 a second; 36 seconds later the flock must be gone.
        Assert.Equal(1100, flock.Transform.LocalPosition.X - from.X, tolerance: 5);
        Host.StepSeconds(36);
        Assert.True(flock.IsDestroyed && birds.InFlight is null);
        Host.StepSeconds(5);
        Assert.NotNull(birds.InFlight);
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(30, false)]
    public void The_dragon_makes_up_for_the_time_that_the_city_was_closed(int seconds, bool isStillThere)
    {
        var dragon = Open().Dragon;
        dragon.CreateDragon();
        var from = dragon.InFlight!.Transform.LocalPosition.X;
        dragon.OnClose();
        Host.StepSeconds(seconds);
        // The dragon stands still while closed. Opening moves it left by the missed seconds times
        // its speed, or removes it, as after 30 seconds.
        Assert.Equal(from, dragon.InFlight.Transform.LocalPosition.X);

        dragon.OnOpen();

        Assert.Equal(isStillThere, dragon.InFlight is not null);
        if (isStillThere) Assert.Equal(from - seconds * dragon.MoveSpeed, dragon.InFlight!.Transform.LocalPosition.X, tolerance: 5);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tapped_bird_falls_and_fades_and_is_gone_for_good_also_when_a_window_covers_its_fall(bool isCovered)
    {
        var city = Open();
        city.Birds.CreateBirdFlock();
        city.Birds.InFlight!.Transform.LocalPosition = Lattice.ToMap(Vector2.Zero);
        Host.Step();
        var bird = city.Birds.InFlight.GetAllBelow<HomeBird>()[0];
        var picture = bird.SceneObject.Find<Image>("Image")!;

        Hand.Tap(picture.SceneObject);
        Host.StepSeconds(3);
        Assert.InRange(picture.Colour.A, 0.4f, 0.65f);
        city.SetScreenActive(!isCovered);
        // The fade is about half done here. Uncovered it gets two more seconds to end; covered,
        // the bird must be gone without them.
        Host.StepSeconds(isCovered ? 0.1f : 2);
        city.SetScreenActive(true);

        Assert.Same(bird, Assert.Single(city.Birds.InFlight.GetAllBelow<HomeBird>(inactiveToo: true), each => !each.SceneObject.Active));
    }
}
