using Utils;
using static Tessaroon.Protocol.Tests.Bodies;

namespace Tessaroon.Protocol.Tests;

public sealed class ClasslessMessageTests
{
    [Fact]
    public void A_writer_gives_its_id_and_its_fields_in_the_order_of_the_calls()
    {
        var writer = new MsgbaseWriter(7001);
        writer.WriteString(2, "ab");
        writer.WriteString(3, null);
        writer.WriteInt(1, 10);
        Assert.Equal((7001, "12 02 61 62 08 0A"), (writer._msgid(), HexOf(writer)));
    }

    [Fact]
    public void A_reader_gives_back_every_kind_that_a_writer_takes()
    {
        var inner = new MsgbaseWriter(0);
        var writer = new MsgbaseWriter(7001);
        inner.WriteBoolArray(1, [false, true]);
        writer.WriteInt(1, -1);
        writer.WriteLong(2, long.MinValue);
        writer.WriteFloat(3, 0.25f);
        writer.WriteDouble(4, 1e300);
        writer.WriteBool(5, true);
        writer.WriteStringArray(6, ["a", null, "ü"]);
        writer.WriteObject(7, inner);

        var reader = Read<MsgbaseReader>(HexOf(writer));
        Assert.Equal((-1, long.MinValue, true), (reader.ReadInt(1), reader.ReadLong(2), reader.ReadBool(5)));
        Assert.Equal((0.25f, 1e300), (reader.ReadFloat(3), reader.ReadDouble(4)));
        Assert.Equal(["a", "ü"], reader.ReadStringArray(6)!);
        Assert.Equal([false, true], reader.ReadObject(7)!.ReadBoolArray(1)!);
    }

    [Fact]
    public void A_single_read_gives_the_last_occurrence_and_consumes_nothing()
    {
        var reader = Read<MsgbaseReader>("38 01 08 09 38 02");
        Assert.Equal(2, reader.ReadInt(7));
        Assert.Equal([1, 2], reader.ReadIntArray(7)!);
    }

    [Fact]
    public void An_absent_tag_reads_as_the_default()
    {
        var reader = new MsgbaseReader();
        Assert.Equal(0, reader.ReadInt(7));
        Assert.Null(reader.ReadString(7));
        Assert.Null(reader.ReadObject(7));
        Assert.Null(reader.ReadIntArray(7));
        Assert.Null(reader.GetExtensionObject(createIfMissing: false));
    }

    [Fact]
    public void A_field_of_another_kind_is_refused() =>
        Assert.Throws<MessageFormatException>(() => Read<MsgbaseReader>("08 01").ReadString(1));

    [Theory]
    [InlineData(0)]
    [InlineData(1 << 29)]
    public void A_tag_that_no_reader_would_take_is_refused(int tag) =>
        Assert.Throws<ArgumentOutOfRangeException>(() => new MsgbaseWriter(1).WriteInt(tag, 1));
}
