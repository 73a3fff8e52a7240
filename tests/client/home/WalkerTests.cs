/*
 * Checks the people of the city: which way they face, how they walk, rest and strike, and where
 * their paths lead. Where exact timing matters, a test builds one person with Person and calls
 * OnUpdate itself with the seconds to pass. The others look at the people whom the open city
 * makes, or hold the table of paths against the streets and the blight on the map.
 */
namespace Tessaroon.Client.Tests;

public class WalkerTests : CityTest
{
    /// <summary>
    /// The sides are 45 degrees apart, from 1 at the top to 5 at the bottom. Straight up counts as
    /// mirrored and straight down does not, but the slightest x to the left ends the mirroring.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1, true)]
    [InlineData(-0.01f, 1, 1, false)]
    [InlineData(-1, 1, 2, false)]
    [InlineData(-1, 0, 3, false)]
    [InlineData(0, -1, 5, false)]
    [InlineData(1, -1, 4, true)]
    [InlineData(1, 0, 3, true)]
    public void Five_sides_and_a_mirror_face_eight_ways(float x, float y, int side, bool mirrored)
    {
        HomeWalker.GetDirection(out var key, out var isFlip, new(x, y), 8);

        Assert.Equal((side, mirrored), (key, isFlip));
    }

    [Fact]
    public void A_path_is_walked_to_and_fro()
    {
        var person = Person(HomePerson.PersonType.PersonPatrol, walks: 100_000, rests: 1);
        List<int> visited = [];

        for (var leg = 0; leg < 5; leg++)
        {
            visited.Add(ConfPathPoint.array.Find(point => new Vector2(point.posX, point.posY) == person.View.Transform.LocalPosition)!.sn);
            // 1000 seconds are far more than a leg takes, yet one update goes no further than the
            // next point. Five of them stay below the 100,000 after which a rest would come.
            person.OnUpdate(1000);
        }

        // Index 1 of the list is point 2, so the walk starts there and turns back at points 3 and
        // 1.
        Assert.Equal([2, 3, 2, 1, 2], visited);
    }

    /// <summary>
    /// A strike begins after three seconds of rest and lasts two. A rest of 4 is therefore
    /// stretched to five seconds, while a rest of 7 has two idle seconds left after it.
    /// </summary>
    [Theory]
    [InlineData(HomePerson.PersonType.PersonPatrol, 4, "WWIIIIWW")]
    [InlineData(HomePerson.PersonType.PersonZombie, 4, "WWIIIAAWW")]
    [InlineData(HomePerson.PersonType.PersonZombie, 7, "WWIIIAAIIW")]
    public void Citizens_rest_and_sleepwalkers_also_strike(HomePerson.PersonType type, int rest, string secondBySecond)
    {
        var person = Person(type, walks: 2, rest);
        var seen = "";

        while (seen.Length < secondBySecond.Length)
        {
            // The letter is the first of the name of the state on show; exactly one figure may be
            // active at a time.
            seen += Assert.Single(person.View.GetAllBelow<Figure>()).Transform.Parent!.SceneObject.Name[0];
            person.OnUpdate(1);
        }

        Assert.Equal(secondBySecond, seen);
    }

    [Fact]
    public void A_tap_on_a_citizen_is_waved_back_and_does_not_reach_the_ground()
    {
        Open();
        var person = Person(HomePerson.PersonType.PersonPatrol, walks: 9, rests: 1, Near.Find("PersonContainer"));
        person.View.Transform.LocalPosition = Lattice.ToMap(new(0, -3));
        Camera.TargetTf.SceneObject.Get<HomeScreenBg>()!.SetClickEvent(_ => Assert.Fail("The ground got the tap"));

        Hand.Tap(person.View.Find("Touch")!);
        Assert.True(person.View.Find("Wave")!.Active);

        person.OnUpdate(1.5f);
        Assert.False(person.View.Find("Wave")!.Active);
    }

    [Fact]
    public void People_come_and_go_with_the_level_of_the_city_hall()
    {
        new MadeUpPlayer().LogIn();
        MadeUpCity.New();
        Open();
        var people = Near.Find("PersonContainer")!;
        var few = people.Transform.ChildCount;
        Assert.NotNull(people.Find("GreteOnGuard(Clone)"));

        MadeUpCity.Put(1001, eBuildingType.Stronghold, level: 10);
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.UPDATE_PERSON_DATA);
        Host.Step();

        Assert.True(people.Transform.ChildCount > few);
        Assert.Null(people.Find("GreteOnGuard(Clone)"));
    }

    [Fact]
    public void Citizens_keep_to_the_streets_and_sleepwalkers_stay_behind_the_fence()
    {
        Open();
        var streets = Near.Find("Near_Bg/Ground/Streets")!.GetAllBelow<Course>();
        var blight = Near.Find<Course>("Near_Bg/Ground/Blights/Blight")!;

        foreach (var row in ConfPersonPath.array)
        {
            var way = row.pointList.Select(sn => ConfPathPoint.Get(sn)!).Select(at => Lattice.FromMap(new(at.posX, at.posY))).ToArray();
            // Tests both ends and the middle of each leg, since two points on streets could still
            // be joined by a line across a plot.
            foreach (var place in way.Zip(way.Skip(1)).SelectMany(leg => new[] { leg.First, (leg.First + leg.Second) / 2, leg.Second }))
            {
                var isPatrol = row.personType == (int)HomePerson.PersonType.PersonPatrol;
                var isInPlace = isPatrol ? streets.Exists(street => street.Passes(place, 0.2f)) : blight.Encloses(place);
                Assert.True(isInPlace, $"{row.sn} at {place}");
            }
        }
    }

    /// <summary>
    /// The times drawn from these ranges must come out as their lower number, or the exact seconds
    /// in the tests would not hold.
    /// </summary>
    private static HomePerson Person(HomePerson.PersonType type, int walks, int rests, SceneObject? container = null) =>
        new((container ?? new("People")).Transform, new()
        {
            personBody = "Snuffle", personType = (int)type, pointList = [1, 2, 3], playstartIndex = 1, personSize = 1, moveSpeed = 20,
            switchTime = [walks, walks + 1, 99], idleTime = [rests, rests + 1, 99], // Only the first two count.
        });
}
