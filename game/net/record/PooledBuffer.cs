using System.Buffers;

namespace Zephan.Records;

// Room to pack in, borrowed: a growing array of its own would leave its old sizes to the garbage collector.
sealed class PooledBuffer : IBufferWriter<byte>, IDisposable
{
    byte[] bytes = ArrayPool<byte>.Shared.Rent(1024);
    int written;

    public void Advance(int count) => written += count;
    Span<byte> IBufferWriter<byte>.GetSpan(int sizeHint) => GetMemory(sizeHint).Span;

    public Memory<byte> GetMemory(int sizeHint = 0)
    {
        if (bytes.Length - written < Math.Max(sizeHint, 1))
        {
            var larger = ArrayPool<byte>.Shared.Rent(Math.Max(bytes.Length * 2, written + sizeHint));
            bytes.AsSpan(0, written).CopyTo(larger);
            ArrayPool<byte>.Shared.Return(bytes);
            bytes = larger;
        }
        return bytes.AsMemory(written);
    }

    public byte[] ToArray() => bytes.AsSpan(0, written).ToArray();

    public void Dispose() => ArrayPool<byte>.Shared.Return(bytes);
}
