namespace Tessaroon.Engine.Tests;

/// <summary>Until it is disposed, every picture takes as long to reach its texture as with a software driver on a busy machine.</summary>
public sealed class SlowStore : ITextureStore, IDisposable
{
    public SlowStore() => Atlas.Store = this;

    public int Writes { get; private set; }

    public void Write(TexturePage page, int x, int y, PaddedPixels pixels)
    {
        Writes++;
        Thread.Sleep(20);
    }

    public void Release(TexturePage page)
    {
    }

    public void Dispose() => Atlas.Store = null;
}
