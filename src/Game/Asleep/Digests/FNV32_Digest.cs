namespace Game.Asleep.Digests;

public sealed class FNV32_Digest() : FNVDigest<uint>("FVN32", Hash.HASH_INIT_32, Hash.HASH_PRIME_32);
