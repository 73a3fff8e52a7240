using msg;
using Tessaroon.Rival;
using Utils;
using static Tessaroon.Protocol.Tests.Bodies;

namespace Tessaroon.Protocol.Tests;

public sealed class ParserTests
{
    [Fact]
    public void Each_end_knows_exactly_the_messages_that_the_other_sends() =>
        Assert.All(MsgDef.Names, message =>
        {
            var atClient = MsgParser.Parse(message.Key, []);
            var atServer = RequestParser.Parse(message.Key, []);
            var (known, unknown) = message.Value.StartsWith("CS", StringComparison.Ordinal) ? (atServer, atClient) : (atClient, atServer);
            Assert.Equal((message.Value, message.Key), (known.GetType().Name, known._msgid()));
            Assert.IsType<MsgbaseReader>(unknown);
        });

    [Fact]
    public void Only_messages_have_an_id() =>
        Assert.All(Samples.Contracts, contract => Assert.Equal(contract.Name[0] == 'D', MessageFactory.New(contract.Name)!._msgid() == 0));

    [Theory]
    [InlineData(MsgDef.CSLogin)]
    [InlineData(0)]
    [InlineData(-1)]
    [InlineData(3411)]
    [InlineData(int.MaxValue)]
    public void An_id_without_an_answer_class_keeps_its_fields_under_id_0(int id)
    {
        var raw = Assert.IsType<MsgbaseReader>(MsgParser.Parse(id, Bytes("08 2A")));
        Assert.Equal((0, 42), (raw._msgid(), raw.ReadInt(1)));
    }

    [Fact]
    public void A_stream_is_read_from_its_position()
    {
        using var frame = new MemoryStream(Bytes("FF FF 08 2A")) { Position = 2 };
        Assert.Equal(42, Assert.IsType<SCPing>(MsgParser.Parse(1110, frame)).date);
    }

    [Fact]
    public void A_message_outlives_the_buffer_it_came_in()
    {
        var buffer = Bytes("08 01 98 06 07");
        var ping = MsgParser.Parse(MsgDef.SCPing, buffer);
        Array.Clear(buffer);
        Assert.Equal("08 01 98 06 07", HexOf(ping));
    }
}
