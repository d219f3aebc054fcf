MixerBench.Run();
CrowdBench.Run();
