using System.Buffers;
using msg;
using Utils;
using static Tessaroon.Protocol.Tests.Bodies;

namespace Tessaroon.Protocol.Tests;

public sealed class WireRuleTests
{
    private static readonly Dictionary<string, (msg_base Contract, string Hex)> Written = new()
    {
        ["nothing set and nothing required"] = (new DHuman(), ""),
        ["a required number that was never set"] = (new DBonus(), "08 00"),
        ["a required text that was never set"] = (new CSAccountReconnect(), "18 00"),
        ["a required record that was never set"] = (new SCHumanUpdate(), ""),
        ["an empty record"] = (new SCHumanUpdate { human = new() }, "0A 00"),
        ["ascending tags"] = (new CSSweepStageLevel { amount = 3, levelId = 1001 }, "08 E9 07 10 03"),
        ["an optional 0"] = (new DBonus { type = 1, amount = 0 }, "08 01 18 00"),
        ["an empty text"] = (new CSLeagueSearch { name = "" }, "0A 00"),
        ["UTF-8"] = (new CSLeagueSearch { name = "ä🔥" }, "0A 06 C3 A4 F0 9F 94 A5"),
        ["half a surrogate pair"] = (new CSLeagueSearch { name = "\ud800" }, "0A 03 EF BF BD"),
        ["a negative int32"] = (new DBonus { type = -1 }, "08 FF FF FF FF FF FF FF FF FF 01"),
        ["the largest uint32"] = (new DIntList { value = [uint.MaxValue] }, "08 FF FF FF FF 0F"),
        ["a float"] = (new DVector3 { y = 1 }, "15 00 00 80 3F"),
        ["a double, a long key"] = (new DBattleResult { enemySkillRate = 1.5 }, "08 00 18 00 20 00 28 00 99 02 00 00 00 00 00 00 F8 3F"),
        ["bytes"] = (new DBroadcastMessage { content = [0, 255] }, "08 00 12 02 00 FF"),
        ["a list, never packed"] = (new DIntList { value = [1, 2, 3] }, "08 01 08 02 08 03"),
        ["a null in a list"] = (new SCItemInit { items = [null!, new() { sn = 1 }] }, "0A 04 08 01 10 00"),
        ["a list replaced by null"] = (new SCItemInit { items = null! }, ""),
    };

    public static TheoryData<string> Rules => [.. Written.Keys];

    [Theory]
    [MemberData(nameof(Rules))]
    public void A_contract_writes_known_bytes(string rule) => Assert.Equal(Written[rule].Hex, HexOf(Written[rule].Contract));

    [Theory]
    [InlineData("DBonus", "18 03 10 02 08 01", "08 01 10 02 18 03")] // any order
    [InlineData("DBonus", "08 01 08 02", "08 02")] // the last value wins
    [InlineData("DBonus", "18 03", "08 00 18 03")] // a missing required member is no error
    [InlineData("DBonus", "08 85 80 80 80 10", "08 05")] // an int32 keeps the low 32 bits
    [InlineData("DBonus", "08 FF FF FF FF 0F", "08 FF FF FF FF FF FF FF FF FF 01")] // of which the top one is the sign
    [InlineData("DSettingInfo", "10 80 80 80 80 10", "10 01")] // any number but 0 is true
    [InlineData("DAvatarEffect", "10 07 08 01 10 05", "08 01 10 07 10 05")] // a list may be interrupted
    [InlineData("SCHumanUpdate", "0A 04 08 01 28 02 0A 04 28 03 30 04", "0A 06 08 01 28 03 30 04")] // a record twice is merged
    [InlineData("CSLeagueSearch", "0A 02 61 FF", "0A 04 61 EF BF BD")] // invalid UTF-8 is replaced
    [InlineData("SCPing", "98 06 81 00 08 01 15 01 02 03 04 98 06 02", "08 01 98 06 81 00 15 01 02 03 04 98 06 02")] // undeclared go last
    [InlineData("SCHumanUpdate", "0A 05 9A 06 00 08 01", "0A 05 08 01 9A 06 00")] // and inside their own record
    public void A_received_body_is_written_again_as(string contract, string received, string written) =>
        Assert.Equal(written, HexOf(Read(contract, Bytes(received))));

    [Theory]
    [InlineData("DBonus", "0D 01 00 00 00")] // a fixed-width integer for an int32
    [InlineData("DVector3", "09 00 00 00 00 00 00 F0 3F")] // a double for a float
    [InlineData("CSLeagueSearch", "08 00")] // a number for a text
    [InlineData("SCHumanUpdate", "08 00")] // a number for a record
    [InlineData("DIntList", "0A 02 01 02")] // a packed list
    [InlineData("SCPing", "13 08 01 14")] // a group
    [InlineData("SCPing", "16 00")] // wire type 6
    [InlineData("SCPing", "00 00")] // tag 0
    [InlineData("SCPing", "88 80 80 80 10 01")] // a key beyond 32 bits
    [InlineData("SCPing", "08")] // a key without a value
    [InlineData("SCPing", "08 80")] // a cut number
    [InlineData("SCPing", "08 80 80 80 80 80 80 80 80 80 80 01")] // a number of 11 bytes
    [InlineData("DVector3", "0D 00 00 80")] // a cut float
    [InlineData("CSLeagueSearch", "0A 02 61")] // a cut text
    [InlineData("CSLeagueSearch", "0A 81 80 80 80 10 61")] // a length whose low 32 bits would fit
    [InlineData("DBroadcastMessage", "12 FF FF FF FF 07")] // a length of 2 GB
    [InlineData("SCHumanUpdate", "0A 02 12 02 10 01")] // a text that leaves its record
    public void A_damaged_body_is_refused(string contract, string hex) =>
        Assert.Throws<MessageFormatException>(() => Read(contract, Bytes(hex)));

    [Theory]
    [InlineData(125)]
    [InlineData(126)]
    [InlineData(127)]
    [InlineData(128)]
    [InlineData(16_383)]
    [InlineData(16_384)]
    [InlineData(2_097_152)]
    public void Lengths_of_every_width_nest(int letters)
    {
        var name = string.Concat(Enumerable.Range(0, letters).Select(at => (char)('a' + (at % 26))));
        var standard = new Msg.SCHumanUpdate { Human = new() { Name = name } };
        var ours = new SCHumanUpdate { human = new() { name = name } };
        Assert.Equal(Google.Protobuf.MessageExtensions.ToByteArray(standard), MessageCodec.Write(ours));
    }

    [Fact]
    public void A_body_is_appended_behind_a_header()
    {
        var frame = new ArrayBufferWriter<byte>();
        frame.Write(Bytes("AA BB"));
        MessageCodec.Write(new SCPing { date = 1 }, frame);
        Assert.Equal(Bytes("AA BB 08 01"), frame.WrittenSpan.ToArray());
    }
}
