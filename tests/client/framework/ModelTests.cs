namespace Tessaroon.Client.Tests;

public sealed class ModelTests : ClientTest
{
    [Fact]
    public void A_bound_target_gets_the_present_value_and_then_each_change()
    {
        var score = new Score();
        var label = new Label();
        var heard = new List<object?>();
        var model = new Model(bindSource: score);
        model.Bind(nameof(Score.Points), this, heard.Add);
        model.Bind(nameof(Score.Points), label, nameof(Label.Words));
        model.SetProperty(nameof(Score.Points), 6);
        model.SetProperty(nameof(Score.Points), 6);
        model.SetProperty(nameof(Score.Points), 6, forceRefresh: true);
        model.UnBind(this);
        model.SetProperty(nameof(Score.Points), 7);
        Assert.Equal([5, 6, 6], heard);
        Assert.Equal((7, "7"), (score.Points, label.Words));
    }

    [Theory]
    [InlineData(-5)]
    [InlineData(true)]
    [InlineData(-1.5f)]
    [InlineData(3e9f)]
    [InlineData(null)]
    [InlineData("Null")]
    [InlineData("a,b|c %2C 100%")]
    public void A_stored_value_comes_back_as_it_was(object? value)
    {
        new ShareObject("store") { Data = { ["a|key,"] = value, ["next"] = 1 } }.Flush();
        Assert.Equal([new("a|key,", value), new("next", 1)], new ShareObject("store").Data);
    }

    [Fact]
    public void Spoiled_entries_of_a_store_are_passed_over()
    {
        Settings.Set("store", "a|Int32|5,junk,b|Int32|x,c|String|Null");
        Assert.Equal([new("a", 5), new("c", null)], new ShareObject("store").Data);
    }

    [Fact]
    public void A_keyed_model_announces_each_change_and_then_its_count()
    {
        var bag = new DataDictionary<int, string>();
        var heard = new List<string>();
        bag.OnLoad += items => heard.Add("load " + string.Concat(items));
        bag.OnAdd += item => heard.Add("add " + item);
        bag.OnUpdateByKey += (key, _) => heard.Add("key " + key);
        bag.OnUpdate += item => heard.Add("update " + item);
        bag.OnRemove += item => heard.Add("remove " + item);
        bag.OnNumberChange += count => heard.Add($"{count}");

        Assert.Throws<InvalidOperationException>(() => bag.Add(1, "a"));
        Assert.Equal(DataOperateResult.Error, bag.Load([1, 2], ["a"]));
        bag.Load([1, 2, 1], ["a", "b", "c"]);
        Assert.Equal(DataOperateResult.HasItem, bag.Add(2, "x"));
        Assert.Equal(DataOperateResult.NoFind, bag.Remove(9));
        bag.Add(3, "d");
        bag[1] = "e";
        bag.Remove(2);
        Assert.Equal(["load abc", "2", "add d", "3", "key 1", "update e", "remove b", "2"], heard);
        Assert.Equal(["d", "e"], bag.GetAllValues());
    }

    private sealed class Score
    {
        public int Points = 5;
    }

    private sealed class Label
    {
        public string Words { get; set; } = "";
    }
}
