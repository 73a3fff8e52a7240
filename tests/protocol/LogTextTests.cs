using msg;

namespace Tessaroon.Protocol.Tests;

public sealed class LogTextTests
{
    [Fact]
    public void A_message_shows_what_is_present() =>
        Assert.Equal("""SCHumanUpdate {"human":{"diamond":0}}""", new SCHumanUpdate { human = new() { diamond = 0 } }.ToString());

    [Theory]
    [InlineData("CSLogin", """{"loginStr":"hush"}""")]
    [InlineData("CSAccountReconnect", """{"oldSessionId":"hush","token":"hush"}""")]
    [InlineData("SCSessionId", """{"sessionId":"hush"}""")]
    [InlineData("CSPushToken", """{"pushToken":"hush"}""")]
    [InlineData("SCHumanUpdate", """{"human":{"token":"hush","email":"hush"}}""")]
    public void Secrets_are_hidden(string contract, string json)
    {
        var text = MessageJson.Read(contract, json).ToString();
        Assert.Contains("***", text);
        Assert.DoesNotContain("hush", text);
    }

    [Fact]
    public void A_login_read_without_its_class_shows_only_its_size()
    {
        var body = MessageCodec.Write(new CSCharacterLogin { token = "hush" });
        Assert.Equal("""MsgbaseReader {"?":"6 bytes"}""", MsgParser.Parse(MsgDef.CSCharacterLogin, body).ToString());
    }

    [Fact]
    public void A_broken_text_or_a_null_in_a_list_can_still_be_logged()
    {
        Assert.StartsWith("""CSLeagueSearch {"name":"a\n""", new CSLeagueSearch { name = "a\n\ud800" }.ToString());
        Assert.Equal("""SCItemInit {"items":[]}""", new SCItemInit { items = [null!] }.ToString());
    }
}
