MixerBench.Run();
CoreBench.Run();
