namespace Tessaroon.Client.Tests;

public sealed class EventBusTests : ClientTest
{
    private const string Key = ApplicationCMD.REFRESH_TOKEN;

    private readonly List<object?> heard = [];

    private static NotificationManager Bus => NotificationManager.Instance;

    [Fact]
    public void One_value_arrives_as_itself_and_none_or_several_as_an_array()
    {
        string[] names = ["only"];
        Bus.Add(Key, heard.Add);
        Bus.Notify(Key, 7);
        Bus.Notify(Key);
        Bus.Notify(Key, 1, "b");
        Bus.Notify(Key, names);
        Assert.Empty(heard);
        Bus.Update();
        Assert.Equal([7, Array.Empty<object>(), new object[] { 1, "b" }, names], heard);
    }

    [Fact]
    public void A_typed_listener_hears_its_values_once_and_others_are_logged_with_the_key()
    {
        var counter = new SceneObject("Owner").Add<Counter>();
        Bus.Listen<int, long>(Key, counter.Count);
        Bus.Listen<int, long>(Key, counter.Count);
        Bus.NotifyImmediate(Key, 1, 2L);
        Assert.Equal(1, counter.Calls);

        Bus.NotifyImmediate(Key, 1, 2);
        Bus.NotifyImmediate(Key, null);
        Assert.Equal(1, counter.Calls);
        Assert.Equal(
            [
                $"{Key} brings (Int32, Int32), but Counter.Count takes (Int32, Int64)",
                $"{Key} brings (null), but Counter.Count takes (Int32, Int64)",
            ],
            TakeErrors());

        counter.SceneObject.DestroyNow();
        Bus.NotifyImmediate(Key, 1, 2L);
        Assert.Equal(1, counter.Calls);
    }

    [Fact]
    public void An_event_raised_by_a_listener_arrives_two_pumps_later()
    {
        var pump = 0;
        Bus.Add(Key, () =>
        {
            heard.Add(pump);
            Bus.Notify(Key);
        });
        Bus.Notify(Key);
        for (pump = 1; pump <= 5; pump++) Bus.Update();
        Assert.Equal([1, 3, 5], heard);
    }

    [Fact]
    public void A_key_that_nobody_has_asked_for_is_lost()
    {
        Bus.Notify(Key, 1);
        Bus.Add(Key, heard.Add);
        Bus.Update();
        Assert.Empty(heard);
    }

    [Fact]
    public void Both_kinds_of_listener_hear_once_each_although_one_fails()
    {
        Bus.Add(Key, _ => throw new InvalidOperationException("broken"));
        Bus.Add(Key, heard.Add);
        Bus.Add(Key, heard.Add);
        Bus.Add(Key, () => heard.Add("plain"));
        Bus.NotifyImmediate(Key, 1);
        Assert.Equal([1, "plain"], heard);
        Assert.StartsWith($"CallbackError:{Key} : ", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void Removing_during_delivery_silences_only_the_removed()
    {
        Bus.Add(Key, First);
        Bus.Add(Key, () => heard.Add("second"));
        Bus.Add(Key, Third);
        Bus.NotifyImmediate(Key);
        Bus.NotifyImmediate(Key);
        Assert.Equal(["first", "second", "second"], heard);

        void First()
        {
            heard.Add("first");
            Bus.Remove(Key, First);
            Bus.Remove(Key, Third);
        }

        void Third() => heard.Add("third");
    }

    [Fact]
    public void Subscriptions_end_with_their_owner()
    {
        var owner = new SceneObject("Owner");
        var counter = owner.Add<Counter>();
        Bus.Add(Key, heard.Add, owner);
        Bus.Add(Key, counter.Count);
        RunTimer.Instance.AddUpdate(() => heard.Add("frame"), owner);
        RunTimer.Instance.OnLateUpdate += counter.Count;
        Host.Step();
        Bus.Notify(Key, 1);
        owner.DestroyNow();
        Bus.Update();
        Host.Step();
        Assert.Equal(["frame"], heard);
        Assert.Equal(1, counter.Calls);
    }

    [Fact]
    public void Events_from_many_threads_all_arrive()
    {
        Bus.Add(Key, heard.Add);
        var raising = Task.Run(() => Parallel.For(0, 5000, number => Bus.Notify(Key, number)));
        while (!raising.IsCompleted) Bus.Update();
        Bus.Update();
        Assert.Equal(5000, heard.Distinct().Count());
    }

    [Fact]
    public void A_failing_callback_reaches_the_hook_and_the_next_is_still_called()
    {
        EventHelper.OnException = exception => heard.Add(exception.Message);
        Action<int> listeners = _ => throw new InvalidOperationException("broken");
        EventHelper.Do(listeners + (number => heard.Add(number)), 5);
        Assert.Equal(["broken", 5], heard);
    }

    private sealed class Counter : Component
    {
        public int Calls { get; private set; }

        public void Count() => Calls++;

        public void Count(int first, long second) => Calls++;
    }
}
