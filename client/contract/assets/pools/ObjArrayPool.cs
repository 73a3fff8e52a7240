namespace Tessaroon.Client;

/// <summary>A pool of records whose keys are the numbers from 0 to below <paramref name="keySize"/>.</summary>
public sealed class ObjArrayPool(int keySize, int maxCnt) : DicObjPool<int>(maxCnt)
{
    protected override bool Accepts(int key) => key >= 0 && key < keySize;
}
