/*
 * Fixes the byte layouts that the client writes and reads: the buffer writer and reader, the
 * object converter, and the prefix put on bundle files, along with a lower-casing helper. Expected
 * bytes are spelled out in hexadecimal, so a change of width, order or length field shows at once.
 * The converter answers bad input with null and a logged error, whereas the reader and the bundle
 * helper throw.
 */
namespace Tessaroon.Client.Tests;

public sealed class ByteFormTests : ClientTest
{
    [Fact]
    public void Buffers_are_big_endian_and_a_read_beyond_the_end_does_not_move_on()
    {
        var writer = new ByteBuffer_Writer();
        writer.Write(1);
        writer.Write((short)-2);
        writer.Write(1f);
        writer.Write("abc");
        // In order: four bytes for 1, two for -2, four for 1f, then a two-byte length of 3 and the
        // letters, 15 bytes in all.
        Assert.Equal("00000001FFFE3F8000000003616263", Convert.ToHexString(writer.ToBytes()));

        var reader = new ByteBuffer_Reader(writer.ToBytesAndClose());
        Assert.Equal((1, -2, 1f, "abc"), (reader.ReadInt32(), (int)reader.ReadInt16(), reader.ReadSingle(), reader.ReadString()));
        Assert.ThrowsAny<ArgumentException>(() => reader.ReadByte());
        Assert.Equal(15, reader.contentIndex);
    }

    [Fact]
    public void An_object_goes_field_by_field_and_comes_back()
    {
        var bytes = StructConvert.ToBytes(new Parcel { Number = 7, Label = "é", Days = [DayOfWeek.Friday] })!;
        // 01 marks an object that is present, then come the number, the length 2 with the UTF-8
        // bytes of é, an array count of 1 with Friday as 5, and 00 for the null Next.
        Assert.Equal("01" + "00000007" + "0002C3A9" + "0000000100000005" + "00", Convert.ToHexString(bytes));
        Assert.Equivalent(new Parcel { Number = 7, Label = "é", Days = [DayOfWeek.Friday] }, StructConvert.ToStruct<Parcel>(bytes));
        Assert.Equal(-1.25m, StructConvert.ToStruct<decimal>(StructConvert.ToBytes(-1.25m)!));
    }

    [Fact]
    public void A_circle_or_a_lying_length_gives_nothing()
    {
        var circle = new Parcel();
        circle.Next = circle;
        Assert.Null(StructConvert.ToBytes(circle));
        // These four bytes read as a count of 2130706432 with no elements behind it, which must
        // not be believed.
        Assert.Null(StructConvert.ToStruct<long[]>([0x7F, 0, 0, 0]));
        Assert.Equal(2, TakeErrors().Length);
    }

    [Fact]
    public void A_bundle_gets_its_prefix_only_once()
    {
        var path = Path.GetTempFileName();
        File.WriteAllBytes(path, [1, 2]);
        CommonUtil.AssetBundleOffsetEncryption(path);
        Assert.Throws<InvalidOperationException>(() => CommonUtil.AssetBundleOffsetEncryption(path));
        // Fifteen zero bytes stand in front once; the refused second run has left the file as it
        // was.
        Assert.Equal([.. new byte[15], 1, 2], File.ReadAllBytes(path));
        File.Delete(path);
    }

    [Fact]
    public void Changing_case_touches_only_plain_letters_and_never_the_text_that_was_given()
    {
        // A copy of its own, so that a change made in place would differ from the literal in the
        // check.
        var path = new string("Ä/Main UI");
        Assert.Equal(("Ä/main ui", "Ä/Main UI"), (path.ToLower2(), path));
    }

    public sealed class Parcel
    {
        public int Number;
        public string? Label;
        public DayOfWeek[]? Days;
        public Parcel? Next;
    }
}
