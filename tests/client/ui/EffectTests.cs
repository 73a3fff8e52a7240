namespace Tessaroon.Client.Tests;

public class EffectTests : WidgetTest
{
    [Theory]
    [InlineData("", "duration='2' lifetime='1' delay='0.5'", 3.5f)]
    [InlineData("", "duration='2' lifetime='1' rate='5'", 4)]
    [InlineData("", "loops='true'", -1)]
    [InlineData("totem", "loops='true'", 2)]
    [InlineData("", "loops='true' emits='false'", 0)]
    public void An_effect_lasts_as_long_as_its_particles(string name, string settings, float seconds)
    {
        var effect = Show<EffectObject>($"<EffectObject name='a{name}'><ParticleEmitter {settings}/></EffectObject>");

        Assert.Equal(seconds, effect.time);
    }

    [Fact]
    public void A_pooled_effect_goes_back_by_itself_and_plays_again_in_its_first_order()
    {
        var effect = PoolInstantiater.GetPoolObject("Poof", Vector2.Zero, isUI: true, order: 25)!;
        var emitter = effect.GetBelow<ParticleEmitter>()!;
        var order = emitter.Order;

        Host.StepSeconds(effect.Get<EffectObject>()!.time + 0.1f);
        Assert.False(effect.ActiveInHierarchy);

        Assert.Same(effect, PoolInstantiater.GetPoolObject("Poof", Vector2.Zero, isUI: true, order: 40));
        Assert.Equal((true, order), (emitter.IsPlaying, emitter.Order));
        Assert.InRange(order!.Value, 25, 39);
    }

    [Theory]
    [InlineData(0, 3, 0.2f)]
    [InlineData(5, 1, 1)]
    [InlineData(5, 4.5f, 0.5f)]
    public void A_stopped_effect_lingers_for_a_moment(float duration, float stoppedAfter, float lingers)
    {
        var effects = GfxManager.Instance;
        var holder = new SceneObject("Holder").Transform;
        var id = effects.PlayGfx("Flame", AssetType.ParticleForUI, holder, 0, duration);
        Until(() => holder.ChildCount == 1);
        effects.OnLateUpdate(stoppedAfter);

        effects.StopGfx(id);

        Assert.Equal((false, 1, 0), (effects.isActive(id), ShownAfter(lingers - 0.05f), ShownAfter(0.1f)));

        int ShownAfter(float seconds)
        {
            effects.OnLateUpdate(seconds);
            Host.Step();
            return holder.ChildCount;
        }
    }

    [Fact]
    public void Shifts_of_the_order_start_from_the_base_each_time()
    {
        var shifter = Show<ChangeRendererSortingOrderScript>(
            "<ParticleEmitter order='3' SortingOrderScript.sortingOrder='7' with='ChangeRendererSortingOrderScript'/>");
        shifter.Init();

        shifter.AddOrder(10);
        shifter.AddOrder(20);

        Assert.Equal(27, shifter.SceneObject.GetBelow<ParticleEmitter>()!.Order);
    }
}
