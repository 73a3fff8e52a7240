namespace Tessaroon.Client.Tests;

public sealed class ConnectionSlotTests
{
    [Theory]
    [InlineData(typeof(Net), "Send")]
    [InlineData(typeof(NewChatNet), "Send")]
    [InlineData(typeof(NetManager), "Send Connect ReConnect")]
    [InlineData(typeof(NewChatNetManager), "Send Connect ReConnect")]
    public void A_patch_can_replace_what_sends_and_connects(Type owner, string methods)
    {
        var slots = owner.GetFields(SlotNames.AllMembers).Select(field => field.Name).ToList();

        Assert.All(methods.Split(' '), method => Assert.Contains(slots, slot => slot.StartsWith(SlotNames.Prefix + method)));
    }
}
