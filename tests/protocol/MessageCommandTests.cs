using Tessaroon.Tools;

namespace Tessaroon.Protocol.Tests;

public sealed class MessageCommandTests
{
    [Theory]
    [InlineData("CSSweepStageLevel", "08E9071003", """{"levelId":1001,"amount":3}""")]
    [InlineData("1110", "0801980607", """{"date":1,"?":"980607"}""")]
    [InlineData("122", "0A0A1203C3A40A3000980601", """{"human":{"name":"ä\n","diamond":0,"?":"980601"}}""")]
    [InlineData("CSCharacterLogin", "0A0161", """{"token":"a"}""")]
    [InlineData("DVector3", "0DCDCCCC3D15000080FF", """{"x":0.1,"y":"-Infinity"}""")]
    [InlineData("DBroadcastMessage", "0800120018FFFFFFFFFFFFFFFFFF01",
        """{"broadcastType":0,"content":"","targetUids":[18446744073709551615]}""")]
    [InlineData("SCInitFinish", "", "{}")]
    public void Hex_and_json_lead_to_each_other(string contract, string hex, string json)
    {
        Assert.Equal(json, MessageCommand.Answer($"{contract} {hex}"));
        Assert.Equal(hex, MessageCommand.Answer($"{contract} {json}"));
    }

    [Theory]
    [InlineData("  SCPing\t08 e9 07 ", """{"date":1001}""")]
    [InlineData("""DBonus { "amount": 3, "amountType": null, "type": 1 }""", "08011803")]
    public void Typing_is_taken_loosely(string line, string answer) => Assert.Equal(answer, MessageCommand.Answer(line));

    [Theory]
    [InlineData("", "no contract")]
    [InlineData("7000 00", "no contract")]
    [InlineData("MsgDef 00", "no contract")]
    [InlineData("SCPing 080", "neither hex")]
    [InlineData("SCPing 0880", "does not end")]
    [InlineData("""SCPing {"date":""", "stops being JSON")]
    [InlineData("""SCPing {"date":1.5}""", "SCPing.date must be Int64")]
    [InlineData("""SCPing {"?":"1A05"}""", "cut off")]
    [InlineData("""DBonus {"type":2147483648}""", "DBonus.type must be Int32")]
    [InlineData("""DVector3 {"x":1e39}""", "DVector3.x must be Single")]
    [InlineData("""DMatchInfo {"Name":"a"}""", "no member \"Name\"")]
    [InlineData("""CSLeagueSearch {"name":"\ud800"}""", "surrogate")]
    [InlineData("""SCItemInit {"items":{}}""", "SCItemInit.items must be an array")]
    [InlineData("""SCItemInit {"items":[{},7]}""", "SCItemInit.items[1] must be an object")]
    public void What_cannot_be_read_gives_an_error_line(string line, string reason)
    {
        var answer = MessageCommand.Answer(line);
        Assert.StartsWith("error", answer);
        Assert.Contains(reason, answer);
    }
}
