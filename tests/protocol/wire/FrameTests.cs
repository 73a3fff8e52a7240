using System.Buffers;
using System.Security.Cryptography;

namespace Tessaroon.Protocol.Tests;

public sealed class FrameTests
{
    private static readonly AESKeyConfig Key = new() { Key = [.. Enumerable.Range(0, 16).Select(value => (byte)value)] };

    [Fact]
    public void Plain_frames_are_exact_to_the_byte()
    {
        Assert.Equal("0000000D010000046200000001", Hex(output => GameFrames.WriteGreeting(output, 1)));
        Assert.Equal("0000000DBB0000045500000002", Hex(output => GameFrames.Write(output, 1109, 2, [], null)));
        Assert.Equal("0000000F0200000073000000010801", Hex(output => GameFrames.Write(output, 115, 1, [8, 1], null)));
        Assert.Equal("0000001100000C83000000070102030405", Hex(output => ChatFrames.Write(output, 3203, 7, [1, 2, 3, 4, 5])));
    }

    [Theory]
    [InlineData("", "00000025000000006F000000030000000000000000")]
    [InlineData("123456789", "00000035000000006F00000003CBF4392600000009")]
    [InlineData("0123456789abcdef", "00000035000000006F0000000368C4F03300000010")]
    public void A_data_frame_is_its_header_a_fresh_vector_and_the_zero_filled_cipher_text(string text, string header)
    {
        var body = System.Text.Encoding.ASCII.GetBytes(text);
        var frame = DataFrame(body);
        using var standard = Aes.Create();
        standard.Key = Key.Key!;
        using var cipher = new PayloadCipher(Key);

        Assert.Equal(header, Convert.ToHexString(frame[..21]));
        Assert.Equal(standard.EncryptCbc(body, frame[21..37], PaddingMode.Zeros), frame[37..]);
        Assert.NotEqual(frame[21..37], DataFrame(body)[21..37]);
        Assert.Equal(body, GameFrames.Read(frame, cipher).Body.ToArray());
    }

    [Theory]
    [InlineData(13, 53)] // checksum
    [InlineData(17, 53)] // a plain length beyond the cipher text
    [InlineData(40, 53)] // cipher text
    [InlineData(4, 53)] // a type in which this message does not belong
    [InlineData(0, 52)] // no whole block
    [InlineData(0, 30)] // no whole cipher header
    [InlineData(0, 12)] // no whole message header
    public void A_damaged_data_frame_is_refused(int flippedByte, int length)
    {
        var frame = DataFrame([1, 2, 3])[..length];
        frame[flippedByte] ^= MsgType.HEARTBEAT;
        using var cipher = new PayloadCipher(Key);

        Assert.Throws<FrameException>(() => { GameFrames.Read(frame, cipher); });
    }

    [Fact]
    public void Nothing_is_sealed_or_opened_without_a_key()
    {
        Assert.Throws<InvalidOperationException>(() => Hex(output => GameFrames.Write(output, 111, 1, [], null)));
        Assert.Throws<FrameException>(() => { GameFrames.Read(DataFrame([]), null); });
        Assert.Throws<CryptographicException>(() => AESCrypto.Encrypt([1], new AESKeyConfig()));
        Assert.Null(DataMsgEncoder.Encrypt2([1], null));
    }

    [Fact]
    public void A_greeting_cannot_smuggle_a_message() =>
        Assert.Equal(0, GameFrames.Read(Convert.FromHexString("0000000F0100000070000000010801"), null).MessageId);

    [Fact]
    public void The_ciphers_for_single_bodies_undo_each_other()
    {
        var key = AESKeyConfig.CreateRandom();
        var message = new DataMsg { Data = DataMsgEncoder.Encrypt2([1, 2, 0], key)! };
        DataMsgDecoder.Decrypt(message, key);

        Assert.Equal([1, 2, 0], message.Data);
        Assert.Equal([7, .. new byte[15]], AESCrypto.Decrypt(AESCrypto.Encrypt([7], key), key));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(100_000)]
    public void Frames_come_out_whole_however_the_stream_is_chopped(int chunkSize)
    {
        byte[][] sent = [DataFrame([]), DataFrame(new byte[9000]), DataFrame([1])];
        var cutter = new FrameCutter();
        var received = new List<byte[]>();
        foreach (var chunk in sent.SelectMany(frame => frame).Chunk(chunkSize))
        {
            cutter.Append(chunk);
            while (cutter.TryCut(out var frame)) received.Add(frame.ToArray());
        }

        Assert.Equal(sent, received);
    }

    [Theory]
    [InlineData("00040004", true)]
    [InlineData("00040005", false)]
    [InlineData("00000004", false)]
    [InlineData("FFFFFFFF", false)]
    public void A_length_is_judged_before_its_frame_arrives(string length, bool accepted)
    {
        var cutter = new FrameCutter();
        cutter.Append(Convert.FromHexString(length));

        Assert.Equal(accepted, Record.Exception(() => cutter.TryCut(out _)) is not FrameException);
    }

    [Fact]
    public void The_byte_buffer_speaks_both_byte_orders()
    {
        var buffer = new ByteArray();
        buffer.WriteIntB(1);
        buffer.WriteInt(1);
        buffer.WriteShortB(160);
        buffer.WriteString("é");
        buffer.Position = 8;

        Assert.Equal("000000010100000000A002C3A9", Convert.ToHexString(buffer.Bytes));
        Assert.Equal(160, buffer.ReadShortB());
        Assert.Equal(3, buffer.ReadBytes(int.MaxValue).Length);
        Assert.Throws<EndOfStreamException>(() => buffer.ReadByte());
        buffer.Dispose();
        buffer.Dispose();
        Assert.Throws<ObjectDisposedException>(() => buffer.Bytes);
    }

    private static byte[] DataFrame(byte[] body)
    {
        using var cipher = new PayloadCipher(Key);
        return Convert.FromHexString(Hex(output => GameFrames.Write(output, 111, 3, body, cipher)));
    }

    private static string Hex(Action<IBufferWriter<byte>> write)
    {
        var output = new ArrayBufferWriter<byte>();
        write(output);
        return Convert.ToHexString(output.WrittenSpan);
    }
}
