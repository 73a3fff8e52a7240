/*
 * Checks how pooled instances are handed out, given back and cleared, and when a pool disappears.
 * Spawn takes a Coins effect out through PoolInstantiater, and the tests then look at the shared
 * PoolManager to see whether the pool still exists and how many instances are out. Steps of the
 * host let delayed returns and destruction take place before the result is read. Smaller tests
 * cover the record pools and the materials that shader effects set.
 */
namespace Tessaroon.Client.Tests;

public sealed class PoolTests : AssetTest
{
    public PoolTests() => Start();

    private static PoolManager Pools => PoolManager.SingleTon;

    [Fact]
    public void An_effect_that_was_given_back_is_handed_out_again()
    {
        var first = Spawn();
        Assert.NotNull(first.GetBelow<ParticleEmitter>());
        PoolInstantiater.UnSpawn(true, first, delay: 0.5f);
        // The return is still waiting for its half second, so the first effect is not free yet and
        // another one must be made.
        Assert.NotSame(first, Spawn());
        Host.StepSeconds(1);
        Assert.False(first.Active);
        // Giving the same effect back again must neither store it twice nor lower the count once
        // more.
        PoolInstantiater.UnSpawn(true, first);

        Assert.Same(first, Spawn());
        Assert.Equal((true, new Vector2(1, 2)), (first.Active, first.Transform.WorldPosition));
        // AddPool answers with the existing pool for a known name, so no template is needed here.
        // The two that are out are the effect made in between and the first one, which was just
        // handed out again.
        Assert.Equal(2, Pools.AddPool("Coins", null, 0, null).RefCount);
    }

    [Fact]
    public void A_pool_goes_with_its_last_instance_and_cannot_be_forced_away_before()
    {
        var (first, second) = (Spawn(), Spawn());
        PoolInstantiater.UnSpawn(true, first, force: true);
        // The message says that the pool cannot be deleted and gives the count still out: two were
        // spawned and one came back.
        Assert.Equal(["不能删除pool:Coins  RefCount: 1"], TakeErrors());
        // This instance is destroyed without being given back. The count must still fall to zero,
        // which removes the pool and the first effect resting in it.
        second.DestroyNow();
        Host.Step();

        Assert.False(Pools.IsHasPool("Coins") || first.IsAlive);
    }

    [Fact]
    public void The_instances_of_a_cleared_pool_do_not_take_its_successor_along()
    {
        Spawn();
        Pools.ClearOnePool("Coins");
        var successor = Spawn();
        // The instance of the old pool may end only in these frames. Its end must not be counted
        // against the new pool of the same name.
        Host.StepFrames(2);

        Assert.True(Pools.IsHasPool("Coins") && successor.IsAlive);
    }

    [Fact]
    public void A_template_is_unloaded_only_when_none_of_its_instances_is_out()
    {
        var loaded = new List<object>();
        // The list receives the asset behind the pool, which the test needs in order to ask for
        // its unloading.
        var effect = PoolInstantiater.GetPoolObject("Coins", default, isUI: true, assets: loaded);
        Assets.UnloadAsset(loaded[0]);
        Assert.True(Pools.IsHasPool("Coins"));
        PoolInstantiater.UnSpawn(true, effect);
        Assets.UnloadAsset(loaded[0]);

        Assert.False(Pools.IsHasPool("Coins") || Assets.HasAssetItem("Coins", AssetType.ParticleForUI));
    }

    [Fact]
    public void Clearing_spares_the_named_pools_and_takes_their_instances_back()
    {
        var figure = PoolInstantiater.GetPoolSkeletonObject("Aldo", default)!;
        // Without a parent the figure can no longer be found below the manager, yet clearing must
        // still bring it back there.
        figure.Transform.SetParent(null);
        PoolInstantiater.GetPoolObject("Missing", default, isUI: false);
        Assert.Null(PoolInstantiater.GetPoolObject("-1", default, isUI: false));
        Pools.ClearResExceptNames(["Aldo"]);

        Assert.Equal((false, Pools.Transform, false), (figure.Active, figure.Transform.Parent, Pools.IsHasPool("Missing")));
        // Clearing has switched the figure off, so the search has to include inactive objects.
        Assert.NotNull(figure.GetBelow<Figure>(inactiveToo: true));
    }

    [Fact]
    public void Records_are_reset_and_kept_up_to_the_limit()
    {
        // Both pools keep two records, and the keyed one takes keys below 4 and two for each key.
        // Records are reset even when there is no room for them. The stack keeps the first two and
        // gives the later one out first. The keyed pool turns away key 4, keeps the first two of
        // key 1 and gives them out in the order they came.
        var stack = new StackObjPool(2);
        var keyed = new ObjArrayPool(4, 2);
        Record[] records = [new(4), new(1), new(1), new(1)];
        foreach (var record in records)
        {
            stack.recycle(record);
            keyed.recycle(record);
        }

        Assert.All(records, record => Assert.Equal(2, record.Resets));
        Assert.Equal([records[1], records[0], null], new[] { stack.alloc(), stack.alloc(), stack.alloc() });
        Assert.Equal([null, records[1], records[2], null], new[] { keyed.alloc(4), keyed.alloc(1), keyed.alloc(1), keyed.alloc(1) });
    }

    [Fact]
    public void An_effect_greys_pictures_and_spares_texts()
    {
        var card = new SceneObject("Card").Add<Image>();
        var label = new SceneObject("Label", card.Transform).Add<Text>();
        ShaderManager.SetEffect(card.SceneObject, ShaderType.ImageGray);
        // Count is no effect of its own, so this call must leave the grey in place.
        ShaderManager.SetEffect(card.SceneObject, ShaderType.Count);

        Assert.Equal((Material.Grey, Material.Normal), (card.Material, label.Material));
    }

    [Fact]
    public void A_list_of_shaders_may_say_White()
    {
        // Entries are parted by commas, each a shader name and a material. Bright is followed by
        // its strength, White by nothing.
        WriteView("Shaders", """<ShadersHolder list="UI/Glow = Bright 1.4, UI/Flash = White"/>""");
        Assert.Equal([new("UI/Glow", Material.Bright(1.4f)), new("UI/Flash", Material.White)], Load("Shaders")!.Get<ShadersHolder>()!.List);
    }

    private static SceneObject Spawn() => PoolInstantiater.GetPoolObject("Coins", new(1, 2), isUI: true)!;

    private sealed class Record(int number) : IPoolObj<int>
    {
        public int Resets { get; private set; }

        public int key() => number;

        public void reset() => Resets++;
    }
}
