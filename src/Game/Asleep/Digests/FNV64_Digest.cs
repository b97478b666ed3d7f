namespace Game.Asleep.Digests;

public sealed class FNV64_Digest() : FNVDigest<ulong>("FVN64", Hash.HASH_INIT_64, Hash.HASH_PRIME_64);
