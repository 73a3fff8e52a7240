namespace Tessaroon.Engine.Tests;

public sealed class MarkedMethodsTests : EngineTest
{
    [Fact]
    public void A_marked_method_that_is_not_static_is_left_out_and_named()
    {
        Assert.Equal(nameof(Found), Assert.Single(MarkedMethods.Of<MarkAttribute>(GetType().Assembly)).Method.Name);
        Assert.Equal(["MarkedMethodsTests.Forgotten bears a MarkAttribute, so it must be static"], TakeErrors());
    }

    [Mark]
    private static void Found()
    {
    }

    [Mark]
    private void Forgotten()
    {
    }

    [AttributeUsage(AttributeTargets.Method)]
    private sealed class MarkAttribute : Attribute;
}
